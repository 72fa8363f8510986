import { spawn } from 'node:child_process';
import { randomBytes } from 'node:crypto';

import { buildWeb } from './build.mjs';
import { ensurePackages, findPort, startOf } from './setup.mjs';

// A release's shell names another, whose app would talk to the company's backend.
process.env.OBLUNE_ENVIRONMENT = 'development';

// The backend looks as well, but only once everything is installed and built.
await findPort();
await ensurePackages();

const DEV_PORT = '8081';

const isDevelopment = process.argv.includes('--dev');
/** The backend restarts with each saved file; whoever is signed in stays signed in. */
const tokenSecret = randomBytes(32).toString('hex');
const children = [];

if (isDevelopment) {
  // With `--web` it would end where there is no browser to open.
  launch('expo', ['start', '--port', DEV_PORT]);
} else {
  buildWeb();
}
launch('tsx', [
  ...(isDevelopment ? ['watch', '--include', 'backend/**/*.{graphql,json}'] : []),
  'backend/main.ts',
  ...process.argv.slice(2).filter((argument) => argument !== '--dev'),
]);

function launch(program, args) {
  const child = spawn(...startOf(program, args), {
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      ...(isDevelopment && {
        OBLUNE_DEV_SERVER: `http://127.0.0.1:${DEV_PORT}`,
        OBLUNE_TOKEN_SECRET: tokenSecret,
      }),
    },
  });
  child.on('exit', (code) => {
    children.filter((other) => other !== child).forEach((other) => other.kill());
    // The others are stopped and have no exit code of their own.
    process.exitCode ||= code ?? 0;
  });
  children.push(child);
}

for (const signal of ['SIGINT', 'SIGTERM'])
  process.on(signal, () => children.forEach((child) => child.kill(signal)));
