/** The user may first be asked whether he wants so many files; until then the texts must be there. */
const keptMs = 5 * 60_000;

/** Hands texts to the browser as downloads, each under its name. */
export async function offerDownloads(files: Iterable<readonly [name: string, text: string]>): Promise<void> {
  for (const [name, text] of files) {
    const href = URL.createObjectURL(new Blob([text], { type: 'text/plain' }));
    setTimeout(() => URL.revokeObjectURL(href), keptMs);
    Object.assign(document.createElement('a'), { href, download: name }).click();
    await new Promise(resolve => setTimeout(resolve, 100)); // the browser drops some of many that come at once
  }
}
