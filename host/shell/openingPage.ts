import type { ThemeSource } from './windows';

/** What a new window shows for the moment until the host has taken hold of it: nothing, in the colours that follow. */
export const openingPage = {
  path: '/opening',
  html: (theme: ThemeSource): string =>
    `<!doctype html><title>Kestrolia Designer</title><style>:root { color-scheme: ${theme === 'system' ? 'light dark' : theme} }</style>`,
};
