import process from 'node:process';

import { readWalks, type Walker } from '../walk';
import type { Device } from './Device';
import { drawPage } from './drawPage';
import { readMemory, writeMemory } from './memory';
import { request } from './request';
import type { Message, Order } from './runInProcess';
import { startPhone, type RunningPhone } from './startPhone';
import { clearCache } from './storage';

const PASSWORD = 'oblune-demo';
const SESSION_KEY = 'session-tokens';
const LAST_WORDS = 8;
/** Until a screen has settled. */
const SETTLED_MS = 2000;

const tell = (message: Message) => void process.send!(message);

/** The message, and where in the walk it came up. */
function describeFailure(error: any) {
  const { message = String(error), stack = '' } = error ?? {};
  const places = stack.split('\n').filter((line: string) => line.includes('/phone/walks/'));
  return places.length > 0 ? [message, ...places].join('\n') : stack || message;
}

/** What helps to find out why a walk failed. */
function explain(reason: string, { missing, idle, world }: Device) {
  const hints = [];
  const lastWords = world.log.slice(-LAST_WORDS);
  if (lastWords.length > 0) hints.push(`What was said last:\n  ${lastWords.join('\n  ')}`);
  const sought = [...missing].filter((name) => reason.includes(`'${name}'`));
  if (sought.length > 0)
    hints.push(`Nobody plays the native module ${sought.join(', ')}: add it in phone/machine/native.`);
  if (idle.size > 0)
    hints.push(
      `Called, and does nothing here: ${[...idle].join(', ')}. See “What is missing” in phone/README.md.`,
    );
  return hints.map((hint) => `\n${hint}`).join('');
}

async function ask(url: string, body?: object) {
  const { status, body: text } = await request(url, {
    method: body ? 'POST' : 'GET',
    headers: [['Content-Type', 'application/json']],
    body: body && JSON.stringify(body),
  });
  if (status >= 400) throw new Error(`${url} answered ${status}: ${text}`);
  return JSON.parse(String(text));
}

/** The session of a real sign-in, as the app would have stored it. */
async function openSession(origin: string, email: string) {
  return JSON.stringify(await ask(`${origin}/api/auth/login`, { email, password: PASSWORD }));
}

function createWalker({ phone, bridge, device }: RunningPhone, origin: string) {
  const check = () => {
    const faults = [...phone.crashes, ...phone.errors];
    if (faults.length > 0) throw new Error(`The app reported:\n${faults.join('\n')}`);
  };
  const walker: Walker = {
    phone,
    bridge,
    control: (name, body = {}) => ask(`${origin}/control/${name}`, body),
    records: (kind) => ask(`${origin}/control/${kind}`),
    async signIn(email = 'ravi@oblune.test') {
      await phone.press('button', 'Continue With Email');
      await phone.press('link', /Log In/);
      await phone.find('heading', 'Log In');
      await phone.type('Email', email);
      await phone.type('Password', PASSWORD);
      await phone.press('button', 'Continue');
      await phone.find('tab', 'Feed');
    },
    async step(name, part) {
      const began = device.timers.now();
      try {
        await part();
        check();
      } catch (error) {
        tell({ step: `✗ ${name}` });
        throw error;
      }
      tell({ step: `✓ ${name} (${Math.round(device.timers.now() - began)} ms)` });
    },
  };
  return { walker, check };
}

async function show(
  { phone, bridge, device }: RunningPhone,
  { route, params }: NonNullable<Order['screen']>,
) {
  await phone.until('the app started', () => !phone.hasSplash);
  await phone.wait(SETTLED_MS);
  await bridge('navigate', route, params);
  await phone.wait(SETTLED_MS);
  phone.errors.forEach((error) => tell({ step: error }));
  return drawPage(device);
}

async function carryOut({ app, origin, start, storage, walk, screen }: Order): Promise<Message> {
  const action = walk && (await readWalks(walk.file))[walk.index]!.runs[walk.run]!.action;
  const memory = readMemory(storage);
  if (start.isCleared) clearCache(storage);
  // Nothing opens by itself in front of a walk that is about something else.
  await ask(`${origin}/control/flags`, { app_dailyRewardsEnabled: false });
  if (start.as) memory.secrets.set(SESSION_KEY, await openSession(origin, start.as));
  const running = await startPhone({ ...start, app, origin, storage, memory });
  try {
    if (screen) return { error: null, page: await show(running, screen) };
    const { walker, check } = createWalker(running, origin);
    await action!(walker);
    check();
    writeMemory(storage, memory);
    return { error: null };
  } catch (error) {
    const reason = describeFailure(error);
    return { error: `${reason}\n${explain(reason, running.device)}` };
  }
}

process.once('message', (order: Order) => {
  void carryOut(order)
    .catch((error) => ({ error: describeFailure(error) }))
    .then(tell);
});
