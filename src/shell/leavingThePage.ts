/**
 * The browser asks the host before it closes this page or loads another one, because the page objects to being left.
 * A file dropped where nobody takes it would be such a page.
 */
addEventListener('beforeunload', event => event.preventDefault());

for (const type of ['dragover', 'drop'] as const) {
  addEventListener(type, event => {
    if (event.defaultPrevented || !event.dataTransfer?.types.includes('Files')) return;
    event.preventDefault();
    event.dataTransfer.dropEffect = 'none';
  });
}
