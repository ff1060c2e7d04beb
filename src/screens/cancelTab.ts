import type { KeyTable } from '../window/keys';

/**
 * Tab moves the focus in dialogs and in forms, which say so with an attribute; elsewhere it would wander through toolbars.
 * On a screen that is a form as a whole ("screen") it also begins where nothing has the focus.
 */
export const cancelTab = {
  tab: {
    keys: 'Tab',
    moreKeys: ['Shift+Tab'],
    worksWhileTyping: true,
    worksInDialogs: true,
    repeats: true,
    run(_, { target }) {
      const isInForm = target instanceof Element && target.closest('[role="dialog"], [role="alertdialog"], [data-allow-tab-navigation]') !== null;
      return !isInForm && !(target === document.body && document.querySelector('[data-allow-tab-navigation="screen"]'));
    },
  },
} satisfies KeyTable<unknown>;
