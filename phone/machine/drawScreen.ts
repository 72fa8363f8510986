import { chromium } from '@playwright/test';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { startBackend } from '../../backend/server';
import { describeApp } from './app';
import { runInProcess } from './runInProcess';
import { withStorage } from './storage';
import { SCALE, SCREEN } from './views/layOut';

const FOLDER = 'dist/pictures';

async function takePicture(page: string, file: string) {
  const html = `${file}.html`;
  writeFileSync(html, page);
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--allow-file-access-from-files'],
  });
  try {
    const tab = await browser.newPage({ viewport: SCREEN, deviceScaleFactor: SCALE });
    await tab.goto(`file://${join(process.cwd(), html)}`, { waitUntil: 'networkidle' });
    await tab.screenshot({ path: `${file}.png` });
  } finally {
    await browser.close();
  }
}

/** Draws a screen as the Android side lays it out. */
export async function drawScreen(route: string, params: object | undefined, as: string) {
  const backend = await startBackend({ port: 0 });
  try {
    const start = as === 'nobody' ? {} : { as };
    const app = await describeApp();
    const { error, page, steps } = await withStorage((storage) =>
      runInProcess({ app, origin: backend.origin, start, storage, screen: { route, params } }),
    );
    if (error) throw new Error(error);
    steps.forEach((reported) => console.warn(`The app reported: ${reported}`));
    mkdirSync(FOLDER, { recursive: true });
    await takePicture(page!, join(FOLDER, route));
    console.log(`${FOLDER}/${route}.png`);
  } finally {
    await backend.close();
  }
}
