import { ArrowLeft } from 'lucide-react';
import { Dialog } from 'radix-ui';
import { useState } from 'react';
import { allSpreadTemplates } from '../lib/templates/catalogue';
import type { PageTemplateInfo } from '../types/templates';
import { Button } from '../ui/Button';
import { useReturnFocus } from '../ui/useReturnFocus';
import { createTemplateEditor } from './editorState';

interface TemplateEditorScreenProps {
  pageTemplateInfo: PageTemplateInfo | null;
  onClose: () => void;
}

/** Where the catalogue's makers draw, check and write its templates. It covers the window; what lies behind it waits. */
export function TemplateEditorScreen({ pageTemplateInfo, onClose }: TemplateEditorScreenProps) {
  const [editor] = useState(() => createTemplateEditor({ templates: allSpreadTemplates, pageTemplateInfo }));
  const returnFocus = useReturnFocus();
  return (
    <Dialog.Root open onOpenChange={onClose}>
      <Dialog.Portal>
        <Dialog.Content aria-describedby={undefined} className="fixed inset-0 z-50 flex flex-col bg-app outline-none" {...returnFocus}>
          <header className="flex h-10 shrink-0 items-center gap-3 border-b border-line bg-panel px-2">
            <Button variant="quiet" onClick={onClose}>
              <ArrowLeft /> Back
            </Button>
            <Dialog.Title className="font-semibold">{pageTemplateInfo ? 'Page Template Editor' : 'Template Editor'}</Dialog.Title>
          </header>
          <div className="flex min-h-0 flex-1">
            {/* the canvas */}
            <section aria-label="Canvas" className="relative min-w-0 flex-1 bg-canvas" data-count={editor.displayedPlaceholders().length} />
            <aside className="w-80 shrink-0 overflow-y-auto border-l border-line bg-panel">{/* the generator */}</aside>
          </div>
        </Dialog.Content>
      </Dialog.Portal>
    </Dialog.Root>
  );
}
