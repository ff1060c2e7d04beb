import { Pencil, Trash2 } from 'lucide-react';
import { useStore } from 'zustand';
import { counted } from '../../lib/counted';
import { getPageTemplateById } from '../../lib/templates/pageTemplates';
import { useDevTools } from '../../settings/devTools';
import { openTemplateEditor } from '../../settings/templateEditorVisit';
import type { BookDimension, SpreadTemplate } from '../../types/templates';
import { Button } from '../../ui/Button';
import { IconButton } from '../../ui/IconButton';
import { deleteQueued, deletionQueue, clearQueue, toggleQueued } from './deletePageTemplates';

/** On the cell of a page layout: opens it in the template editor, or marks it to be deleted from the catalogue. */
export function PageTemplateButtons({ template }: { template: SpreadTemplate }) {
  const isQueued = useStore(deletionQueue, ({ ids }) => ids.has(template.id));
  if (!useDevTools().devToolsEnabled) return null;
  const builtIn = getPageTemplateById(template.id);
  return (
    <div className="absolute right-0 bottom-0 flex rounded-sm bg-panel/85 text-muted [&_svg]:size-3.5!">
      <IconButton size="sm" tabIndex={-1} label="Edit page template (dev)" onClick={() => edit(template)}>
        <Pencil />
      </IconButton>
      {builtIn && (
        <IconButton
          size="sm"
          tabIndex={-1}
          variant={isQueued ? 'danger' : 'quiet'}
          label={isQueued ? 'Click to remove from deletion queue' : 'Click to queue for deletion'}
          onClick={() => toggleQueued(template)}
        >
          <Trash2 />
        </IconButton>
      )}
    </div>
  );
}

function edit({ id, name, images, classification }: SpreadTemplate): void {
  const { imageCount = images.length, sourceSpreadId } = getPageTemplateById(id) ?? {};
  const pageSide = id.endsWith('-left') ? 'left' : 'right';
  openTemplateEditor({ pageTemplateInfo: { id, name, imageCount, images, classification, ...(sourceSpreadId && { sourceSpreadId }), pageSide } });
}

/** Under the list, while page templates are marked to be deleted. */
export function DeletionFooter({ dimension }: { dimension: BookDimension }) {
  const { ids, isDeleting } = useStore(deletionQueue);
  if (!useDevTools().devToolsEnabled || ids.size === 0) return null;
  return (
    <div className="flex shrink-0 flex-wrap items-center gap-1.5 border-t border-line px-3 py-1.5 text-sm">
      <span>{counted(ids.size, 'template')} queued for deletion</span>
      <div className="ml-auto flex gap-1.5">
        <Button size="sm" disabled={isDeleting} onClick={clearQueue}>
          Clear
        </Button>
        <Button size="sm" variant="danger" disabled={isDeleting} onClick={() => void deleteQueued(dimension)}>
          {isDeleting ? 'Deleting...' : 'Delete All'}
        </Button>
      </div>
    </div>
  );
}
