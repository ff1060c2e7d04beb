import { spawn } from 'node:child_process';

const patienceMs = 2000;

/**
 * Ends the program. Node waits for every file read that has begun, and one from a lost network drive may never return;
 * so a second process looks on, and ends this one by force when it takes too long.
 */
export function endProcess(code = 0): never {
  const lookOn = `process.stdin.on('close', () => process.exit()).resume(); setTimeout(() => process.kill(${process.pid}, 'SIGKILL'), ${patienceMs});`;
  spawn(process.execPath, ['-e', lookOn], { stdio: ['pipe', 'ignore', 'ignore'] }).on('error', () => undefined); // its input closes when we have gone
  process.exit(code);
}
