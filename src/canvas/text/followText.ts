import { createSteadyLayout, type TextLayout } from '../../lib/text/textLayout';
import { findText, restyled, type TextRef } from '../../project/changes/texts';
import type { TextTools } from './textTools';

/** Draws a text whenever a gesture changes it, and as it is stored when the gesture has ended. Answers what ends that. */
export function followText({ store, draft }: TextTools, at: TextRef, draw: (layout: TextLayout, options: { isMoving: boolean }) => void): () => void {
  const layOut = createSteadyLayout();
  let isMoving = false;
  return draft.state.subscribe(({ draft: running }) => {
    const wasMoving = isMoving;
    isMoving = running?.at.spreadId === at.spreadId && running.at.textId === at.textId;
    const { project } = store;
    const text = isMoving || wasMoving ? findText(project, at) : undefined;
    if (!text) return;
    const { widthPt, heightPt } = project.bookSize;
    draw(layOut(isMoving ? restyled(project, text, running!.change) : text, 2 * widthPt, heightPt), { isMoving });
  });
}
