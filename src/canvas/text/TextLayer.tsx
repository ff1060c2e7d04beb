import { useEffect, useRef } from 'react';
import { useStore } from 'zustand';
import { useEditorView } from '../../project/editorView';
import { useProject, useProjectState } from '../../project/useProject';
import { sheetStyle } from '../../spread/pageStyles';
import { useCanvas } from '../canvas';
import { TextBar } from './TextBar';
import { TextBox } from './TextBox';
import { usePastedWords } from './usePastedWords';
import { useTextKeys } from './useTextKeys';

/**
 * The boxes of the texts on the current spread, over it and beyond its edges. What is printed of a text lies in the spread;
 * here the user takes hold of it.
 */
export function TextLayer() {
  const { texts: tools } = useCanvas();
  const layer = useRef<HTMLDivElement>(null);
  const spreadId = useProjectState(state => state.currentSpreadId);
  const texts = useProject(project => project.spreads.find(({ id }) => id === spreadId)?.texts);
  const { widthPt, heightPt } = useProject(project => project.bookSize);
  const isOff = useEditorView(({ mode }) => mode.name === 'layout' || mode.name === 'background');
  useEffect(() => tools.attach(), [tools]);
  useTextKeys(tools);
  usePastedWords(tools);
  return (
    <div ref={layer} data-text-layer className="pointer-events-none absolute inset-0" style={sheetStyle({ widthPt: 2 * widthPt })}>
      {!isOff && texts?.map(text => <TextBox key={text.id} text={text} spreadId={spreadId} widthPt={2 * widthPt} heightPt={heightPt} />)}
      <Guides />
      <TextBar />
    </div>
  );
}

/** The lines that a moved text sticks to. */
function Guides() {
  const guides = useStore(useCanvas().texts.draft.state, ({ draft }) => draft?.guides);
  return (
    <>
      {guides?.x !== undefined && <div className="absolute inset-y-0 z-10 w-px bg-accent" style={{ left: `${guides.x}%` }} />}
      {guides?.y !== undefined && <div className="absolute inset-x-0 z-10 h-px bg-accent" style={{ top: `${guides.y}%` }} />}
    </>
  );
}
