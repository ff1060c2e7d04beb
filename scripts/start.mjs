// npm start: installs what is missing, builds what has changed, and opens the program. With --dev the pages reload as they are edited.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { hostEnvironment } from './hostEnvironment.mjs';
import { ensurePackages, stop } from './packages.mjs';
import { ensureBrowser, hasDisplay } from './system.mjs';

const root = join(import.meta.dirname, '..');
const args = process.argv.slice(2);
const isDevelopment = args[0] === '--dev';

if (!hasDisplay()) stop('Kestrolia Designer needs a display. Without one, start it with "xvfb-run -a npm start".');
ensurePackages();
await ensureBrowser();
const { buildWhatChanged } = await import('./build.mjs'); // only now are its packages sure to be there
if (isDevelopment) await develop();
else {
  await buildWhatChanged('pages', 'host');
  run('out/host/main.mjs', args);
}

async function develop() {
  await buildWhatChanged('developmentHost');
  const port = await findFreePort();
  const { createServer: serve } = await import('vite');
  const server = await serve({
    root,
    configFile: join(root, 'vite.config.ts'),
    server: { host: '127.0.0.1', port, strictPort: true, hmr: { host: '127.0.0.1', clientPort: port } },
  });
  await server.listen();
  run('out/host-dev/main.mjs', args.slice(1), { KESTROLIA_DEV_SERVER: `http://127.0.0.1:${port}` });
}

function run(program, programArgs, settings) {
  const host = spawn(process.execPath, [join(root, program), ...programArgs], {
    stdio: 'inherit',
    env: { ...process.env, ...hostEnvironment, ...settings },
  });
  host.on('exit', code => process.exit(code ?? 1));
  process.on('SIGINT', () => undefined); // Ctrl+C reaches the host too, which asks before it goes
  for (const signal of ['SIGTERM', 'SIGHUP', 'SIGBREAK']) {
    process.on(signal, () => process.platform === 'win32' || host.kill(signal)); // Windows tells the host itself; a signal from here would kill it
  }
}

function findFreePort() {
  return new Promise(resolve => {
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const { port } = probe.address();
      probe.close(() => resolve(port));
    });
  });
}
