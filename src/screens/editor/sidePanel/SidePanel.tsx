import { clsx } from 'clsx';
import type { ReactNode } from 'react';
import { CanvasHintBar } from '../../../help/CanvasHintBar';
import { type SidePanelTab, useEditorView, useEditorViewStore } from '../../../project/editorView';
import { TemplatesTray } from '../../../trays/templates/TemplatesTray';
import { Tabs } from '../../../ui/Tabs';

/** The pages of the side panel, one a line. Each fills its height and scrolls by itself. */
const pages: readonly { tab: SidePanelTab; label: string; page: ReactNode }[] = [
  { tab: 'templates', label: 'Templates', page: <TemplatesTray /> },
];

/** The column at the right edge of the editor, with the hint line at its foot. */
export function SidePanel() {
  const view = useEditorViewStore();
  const tab = useEditorView(({ sidePanelTab }) => sidePanelTab);
  const isSettingsHighlighted = useEditorView(state => state.isSettingsHighlighted);
  const endHighlight = (): void => view.setState({ isSettingsHighlighted: false });
  return (
    <section aria-label="Side panel" className="flex h-full flex-col">
      <Tabs
        isPanelHead
        value={tab}
        onValueChange={sidePanelTab => view.setState({ sidePanelTab })}
        className="flex-1"
        tabs={pages.map(({ tab: value, label, page }) => ({
          value,
          isFlush: true,
          content: page,
          label: (
            <span
              onAnimationEnd={endHighlight}
              className={clsx('-mx-1.5 rounded-md px-1.5 py-0.5', value === 'settings' && isSettingsHighlighted && 'animate-point-out')}
            >
              {label}
            </span>
          ),
        }))}
      />
      <CanvasHintBar />
    </section>
  );
}
