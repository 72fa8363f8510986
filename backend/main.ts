import { DEMO_ACCOUNTS, DEMO_PASSWORD } from './domains/accounts/state';
import { startBackend } from './server';

const DEFAULT_PORT = 4100;

function readPort() {
  const place = process.argv.indexOf('--port');
  return place < 0 ? Number(process.env.PORT ?? DEFAULT_PORT) : Number(process.argv[place + 1]);
}

async function main() {
  const port = readPort();
  try {
    const { origin } = await startBackend({ port });
    const width = Math.max(...DEMO_ACCOUNTS.map(({ email }) => email.length));
    console.log(`\nOblune runs at ${origin}\n\nDemo accounts, password "${DEMO_PASSWORD}":`);
    for (const { email, note } of DEMO_ACCOUNTS) console.log(`  ${email.padEnd(width)}  ${note}`);
    console.log('');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    console.error(
      `Port ${port} is in use. Stop what runs there, or choose another: npm start -- --port 4200`,
    );
    process.exit(1);
  }
}

void main();
