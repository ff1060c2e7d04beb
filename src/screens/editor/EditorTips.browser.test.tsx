import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { openBook, spread } from '../../../test/book';
import { ProjectStoreContext } from '../../project/useProject';
import { resetTips } from '../../settings/dismissed';
import { EditorTips } from './EditorTips';
import { createTrays, setTray } from './trays/trays';

test.each(['the tip is read', 'the user goes on to another spread'])(
  'who is shown the setting behind a new layout finds the templates again once %s',
  async how => {
    sessionStorage.clear();
    localStorage.clear();
    const store = openBook([spread('one', '1-0', ['a']), spread('two', '1-0', ['b'])]);
    const screen = await render(
      <ProjectStoreContext value={store}>
        <div data-spread-canvas style={{ position: 'fixed', inset: 0 }} />
        <div data-setting="autoSwitchTemplate" style={{ position: 'fixed', right: 0, top: 200, width: 100, height: 80 }} />
        <EditorTips store={store} trays={createTrays(store.project.bookSize)} />
      </ProjectStoreContext>,
    );
    const tab = () => store.view.getState().sidePanelTab;
    store.view.setState(({ autoSwitches }) => ({ autoSwitches: autoSwitches + 1 }));
    expect(tab()).toBe('settings');
    await expect.element(screen.getByText('Your layout was automatically adjusted')).toBeVisible();
    if (how === 'the tip is read') await screen.getByRole('button', { name: 'Dismiss tip' }).click();
    else store.showSpread('two');
    expect(tab()).toBe('templates');
    await expect.element(screen.getByRole('note')).not.toBeInTheDocument();
  },
);

test('where a new layout comes from is told again once the tips were reset, and never takes anybody out of focus mode', async () => {
  sessionStorage.clear();
  localStorage.clear();
  const store = openBook([spread('one', '1-0', ['a'])]);
  await render(
    <ProjectStoreContext value={store}>
      <EditorTips store={store} trays={createTrays(store.project.bookSize)} />
    </ProjectStoreContext>,
  );
  const tabAfterSwitch = (isFocusMode = false) => {
    store.view.setState({ sidePanelTab: 'templates', isFocusMode });
    store.view.setState(({ autoSwitches }) => ({ autoSwitches: autoSwitches + 1 }));
    return store.view.getState().sidePanelTab;
  };
  expect([tabAfterSwitch(true), tabAfterSwitch(), tabAfterSwitch()]).toEqual(['templates', 'settings', 'templates']);
  resetTips();
  expect(tabAfterSwitch()).toBe('settings');
});

test('that a tray is closed is told when its edge is let go, if it is still closed then', async () => {
  sessionStorage.clear();
  localStorage.clear();
  const store = openBook([spread('one', '1-0', ['a'])]);
  const trays = createTrays(store.project.bookSize);
  const screen = await render(
    <ProjectStoreContext value={store}>
      <div data-spread-canvas style={{ position: 'fixed', inset: 0 }} />
      <div data-tray-handle="spreads-bottom" style={{ position: 'fixed', bottom: 0, width: 100, height: 16 }} />
      <EditorTips store={store} trays={trays} />
    </ProjectStoreContext>,
  );
  const afterAWhile = () => new Promise(resolve => setTimeout(resolve, 450));
  for (const [size, isHeld] of [
    ['closed', true],
    [150, true],
    ['closed', true],
    [150, false],
  ] as const) {
    trays.setState({ isHeld: true });
    setTray(trays, 'spreads', size);
    trays.setState({ isHeld });
    await afterAWhile();
    expect(screen.getByRole('note').elements()).toEqual([]);
  }
  setTray(trays, 'spreads', 'closed');
  await expect.element(screen.getByText('is now closed.')).toBeVisible();
});
