import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { pathToFileURL } from 'node:url';
import { join } from 'node:path';
import { expect, test } from 'vitest';

/** Says "begins", works for a while and says "ends". */
function startWork(ms: number) {
  const turns = pathToFileURL(join(import.meta.dirname, 'turns.mjs')).href;
  const work = `process.stdout.write('begins '); await new Promise(resolve => setTimeout(resolve, ${ms})); process.stdout.write('ends ');`;
  const program = `import { inTurn } from ${JSON.stringify(turns)}; await inTurn(async () => { ${work} });`;
  return spawn(process.execPath, ['--input-type=module', '-e', program], { stdio: ['ignore', 'pipe', 'inherit'] });
}

test('of several processes one works at a time, also after one was killed in its turn', async () => {
  const killed = startWork(60_000);
  await once(killed.stdout, 'data');
  let said = '';
  const others = [150, 100, 50].map(startWork);
  for (const { stdout } of others) stdout.on('data', (text: Buffer) => (said += text.toString()));
  await new Promise(resolve => setTimeout(resolve, 500));
  expect(said).toBe('');
  killed.kill('SIGKILL');
  await Promise.all(others.map(other => once(other, 'close')));
  expect(said).toBe('begins ends '.repeat(3));
});
