import { aboutCenter } from '../../lib/layoutEdit/arrange';
import { withShortNumbers } from '../../lib/layoutEdit/boxes';
import { isSame } from '../../lib/records';
import type { PlaceholderRect } from '../../types/templates';
import { minPlaceholderSize, type TemplateEditor, templateEditorDimensions } from '../editorState';

const aspects = { '3:2': 3 / 2, '2:3': 2 / 3, '1:1': 1 };

export function copyDimensions({ state, displayedPlaceholders }: TemplateEditor, index: number): void {
  const placeholder = displayedPlaceholders()[index];
  if (placeholder) state.setState({ copiedDimensions: { width: placeholder.width, height: placeholder.height } });
}

/** The placeholders keep their places, even when they then reach past the template. */
export function pasteDimensions(editor: TemplateEditor, indices: readonly number[]): void {
  const { copiedDimensions } = editor.state.getState();
  if (copiedDimensions) changePlaceholders(editor, indices, placeholder => ({ ...placeholder, ...copiedDimensions }));
}

/** Gives a placeholder the shape of a photo, about its centre. It keeps its height, or its width when it is upright, if there is room. */
export function applyAspectPreset(editor: TemplateEditor, index: number, preset: keyof typeof aspects): void {
  const { dimension, pageTemplateInfo } = editor.state.getState();
  const { width: inchesWide, height: inchesHigh } = templateEditorDimensions[dimension];
  const widthPerHeight = (aspects[preset] * inchesHigh) / (pageTemplateInfo ? inchesWide / 2 : inchesWide); // both in fractions
  const ofWidth = (width: number) => ({ width, height: width / widthPerHeight });
  const ofHeight = (height: number) => ({ width: height * widthPerHeight, height });
  changePlaceholders(editor, [index], placeholder => {
    let size = preset === '2:3' ? ofWidth(placeholder.width) : ofHeight(placeholder.height);
    if (size.width > 1) size = ofWidth(Math.min(placeholder.width, 1));
    else if (size.height > 1) size = ofHeight(Math.min(placeholder.height, 1));
    const [width, height] = [Math.max(size.width, minPlaceholderSize), Math.max(size.height, minPlaceholderSize)];
    return withShortNumbers(aboutCenter(placeholder, width, height, 0));
  });
}

function changePlaceholders(editor: TemplateEditor, indices: readonly number[], change: (placeholder: PlaceholderRect) => PlaceholderRect): void {
  const placeholders = editor.displayedPlaceholders();
  const changed = placeholders.map((placeholder, each) => (indices.includes(each) ? change(placeholder) : placeholder));
  if (isSame(changed, placeholders)) return;
  editor.saveState();
  editor.edit(changed);
}
