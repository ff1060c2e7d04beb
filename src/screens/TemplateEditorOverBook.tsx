import { useEffect, useState } from 'react';
import { listCurrentLayouts } from '../project/changes/listLayouts';
import { findSpread } from '../project/changes/spreadRecords';
import { bookShape } from '../project/derived';
import type { ProjectStore } from '../project/projectStore';
import { slotsOf } from '../project/spreadLayouts';
import { closeTemplateEditor } from '../settings/templateEditorVisit';
import type { ShownSpread } from '../templateEditor/startEditing';
import { TemplateEditorScreen } from '../templateEditor/TemplateEditorScreen';
import type { PageTemplateInfo } from '../types/templates';

interface TemplateEditorOverBookProps {
  /** The open book, if there is one. It stays as it is. */
  store: ProjectStore | undefined;
  pageTemplateInfo: PageTemplateInfo | null;
}

/** Begins with the spread on screen. */
export function TemplateEditorOverBook({ store, pageTemplateInfo }: TemplateEditorOverBookProps) {
  const [spread] = useState(() => store && shownSpread(store));
  useEffect(() => {
    if (!store) return undefined;
    const { view } = store;
    view.setState({ dialog: { type: 'templateEditor' } }); // the book's own controls and commands wait, as for any dialog
    return () => view.setState(({ dialog }) => (dialog?.type === 'templateEditor' ? { dialog: null } : {}));
  }, [store]);
  return <TemplateEditorScreen spread={spread} pageTemplateInfo={pageTemplateInfo} onClose={closeTemplateEditor} />;
}

/** A cover has no template: its photos lie on the front board alone. */
function shownSpread(store: ProjectStore): ShownSpread {
  const { dimension } = bookShape(store.project);
  const spread = findSpread(store.project, store.currentSpreadId);
  if (!spread || spread.isCover) return { dimension, templateId: '', imageCountFilter: 'all', placeholders: [] };
  const placeholders = slotsOf(spread);
  const filters = { ...store.view.getState().layoutFilters, tab: 'spread' } as const;
  return {
    dimension,
    templateId: placeholders.length > 0 ? spread.templateId : '',
    imageCountFilter: String(listCurrentLayouts(store, spread, filters).count),
    placeholders,
  };
}
