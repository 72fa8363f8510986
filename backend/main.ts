import { DEFAULT_PORT, findPort } from '../scripts/setup.mjs';
import { DEMO_ACCOUNTS, DEMO_PASSWORD } from './domains/accounts/state';
import { startBackend } from './server';

function listAccounts() {
  const width = Math.max(...DEMO_ACCOUNTS.map(({ email }) => email.length));
  console.log(`\nDemo accounts, password "${DEMO_PASSWORD}":`);
  for (const { email, note } of DEMO_ACCOUNTS) console.log(`  ${email.padEnd(width)}  ${note}`);
  console.log('');
}

async function main() {
  const isQuiet = process.argv.includes('--quiet');
  const port = await findPort();
  const { origin } = await startBackend({ port, print: isQuiet ? undefined : console.log });
  // Nobody's request, however odd, may end the world of everybody else.
  process.on('uncaughtException', (error) => console.error(error));
  // During development another server has the pages. There they expect the backend at the usual port.
  const address = port === DEFAULT_PORT ? (process.env.OBLUNE_DEV_SERVER ?? origin) : origin;
  console.log(`${isQuiet ? '' : '\n'}Oblune runs at ${address}`);
  if (!isQuiet) listAccounts();
}

void main();
