import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

/** Before the first journey: the program is built. */
export default function setUp(): void {
  execFileSync(process.execPath, [join(import.meta.dirname, '../scripts/build.mjs')], { stdio: 'inherit' });
}
