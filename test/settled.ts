import { expect } from 'vitest';

/** What a reading of the page gives once nothing moves any more: twice the same, and not nothing. */
export async function settled<Part>(read: () => Promise<Part[]>): Promise<Part[]> {
  let before: Part[] = [];
  await expect
    .poll(
      async () => {
        const now = await read();
        const rests = now.length > 0 && JSON.stringify(now) === JSON.stringify(before);
        before = now;
        return rests;
      },
      { interval: 200 },
    )
    .toBe(true);
  return before;
}
