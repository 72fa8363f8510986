import { DEMO_ACCOUNTS, DEMO_PASSWORD } from './domains/accounts/state';
import { startBackend } from './server';

const DEFAULT_PORT = 4100;

/** The port that was asked for; 0 takes any free one. */
function readPort() {
  const place = process.argv.indexOf('--port');
  const text = place < 0 ? (process.env.PORT ?? String(DEFAULT_PORT)) : process.argv[place + 1];
  const port = /^\d+$/.test(text ?? '') ? Number(text) : NaN;
  return port <= 65_535 ? port : null;
}

function stop(reason: string): never {
  console.error(reason);
  process.exit(1);
}

function listAccounts() {
  const width = Math.max(...DEMO_ACCOUNTS.map(({ email }) => email.length));
  console.log(`\nDemo accounts, password "${DEMO_PASSWORD}":`);
  for (const { email, note } of DEMO_ACCOUNTS) console.log(`  ${email.padEnd(width)}  ${note}`);
  console.log('');
}

async function main() {
  const isQuiet = process.argv.includes('--quiet');
  const port = readPort();
  if (port === null) stop('The port has to be a number from 0 to 65535: npm start -- --port 4200');

  try {
    const { origin } = await startBackend({ port, print: isQuiet ? undefined : console.log });
    // Nobody's request, however odd, may end the world of everybody else.
    process.on('uncaughtException', (error) => console.error(error));
    // During development another server has the pages. There they expect the backend at the usual port.
    const address = port === DEFAULT_PORT ? (process.env.OBLUNE_DEV_SERVER ?? origin) : origin;
    console.log(`${isQuiet ? '' : '\n'}Oblune runs at ${address}`);
    if (!isQuiet) listAccounts();
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    stop(`Port ${port} is in use. Stop what runs there, or choose another: npm start -- --port 4200`);
  }
}

void main();
