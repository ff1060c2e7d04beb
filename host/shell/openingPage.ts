/** What a new window shows for the moment until the host has taken hold of it: nothing, in the system's colours. */
export const openingPage = {
  path: '/opening',
  html: '<!doctype html><title>Kestrolia Designer</title><style>:root { color-scheme: light dark }</style>',
};
