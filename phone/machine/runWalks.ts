import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

import { startBackend } from '../../backend/server';
import processors from '../../scripts/processors.js';
import { readWalks, type Walk } from '../walk';
import { describeApp, type App } from './app';
import { runInProcess } from './runInProcess';
import { withStorage } from './storage';

const WALKS = join(__dirname, '../walks');

interface Turn extends Walk {
  file: string;
  index: number;
}

async function findWalks(name?: string): Promise<Turn[]> {
  const names = readdirSync(WALKS)
    .filter((file) => file.endsWith('.ts'))
    .map((file) => basename(file, '.ts'));
  if (name && !names.includes(name)) {
    throw new Error(`There is no phone/walks/${name}.ts; there are ${names.join(', ')}.`);
  }
  const turns: Turn[] = [];
  for (const one of name ? [name] : names) {
    const file = join(WALKS, `${one}.ts`);
    const walks = await readWalks(file);
    walks.forEach((walk, index) => turns.push({ ...walk, title: `${one}: ${walk.title}`, file, index }));
  }
  // The longest first: at the end, everybody would wait for it.
  return turns.sort((a, b) => b.runs.length - a.runs.length);
}

/** From one start of the app to the next, on the same phone, until something fails. */
const carryOut = ({ file, index, runs }: Turn, app: App, origin: string) =>
  withStorage(async (storage) => {
    const steps: string[] = [];
    for (const [run, { start }] of runs.entries()) {
      const walk = { file, index, run };
      const result = await runInProcess({ app, origin, start, storage, walk });
      steps.push(...result.steps);
      if (result.error) return { steps, error: result.error };
    }
    return { steps, error: null };
  });

const indent = (text: string) => text.replace(/^(?=.)/gm, '    ');

/**
 * Walks through the app, several at a time. Resolves to whether all went well. A busy machine can delay any
 * walk, so one that fails is tried once more.
 */
export async function runWalks(name?: string) {
  const [app, turns] = await Promise.all([describeApp(), findWalks(name)]);
  const { length } = turns;
  let failed = 0;

  /** One after the other, each with the backend as it is at a fresh start. */
  async function work() {
    const backend = await startBackend({ port: 0 });
    const tryOut = async (turn: Turn, note?: string) => {
      backend.reset();
      const began = Date.now();
      const { error, steps } = await carryOut(turn, app, backend.origin);
      const seconds = `${((Date.now() - began) / 1000).toFixed(1)} s`;
      console.log(`${error ? '✗' : '✓'} ${turn.title} (${[seconds, note].filter(Boolean).join(', ')})`);
      if (error || length === 1) console.log(indent(steps.join('\n')));
      if (error) console.log(indent(error));
      return !error;
    };
    for (let turn = turns.shift(); turn; turn = turns.shift()) {
      if (!(await tryOut(turn)) && !(await tryOut(turn, 'second try'))) failed++;
    }
    await backend.close();
  }

  // A walk waits more than it works.
  const workers = Math.min(length, Math.max(1, processors - 2));
  await Promise.all(Array.from({ length: workers }, work));
  console.log(`\n${length - failed} passed, ${failed} failed`);
  return failed === 0;
}
