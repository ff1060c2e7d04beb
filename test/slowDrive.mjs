// Loaded into the host before its own code: what it does with files waits, as on a slow drive, while the file "held" in the
// user's home holds a pattern that fits, such as "rename .*Smith.ks".
import fs from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { setTimeout as wait } from 'node:timers/promises';

const { existsSync, promises, readFileSync } = fs;
const held = `${process.env.HOME}/held`;

for (const name of ['open', 'rename']) {
  const work = promises[name];
  promises[name] = async (...args) => {
    const what = [name, ...args.filter(arg => typeof arg === 'string')].join(' ');
    while (existsSync(held) && new RegExp(readFileSync(held, 'utf8')).test(what)) await wait(50);
    return work(...args);
  };
}
syncBuiltinESMExports();
