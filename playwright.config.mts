import { defineConfig } from '@playwright/test';

import processors from './scripts/processors.js';
import { ensureChromium } from './scripts/setup.mjs';

// The processes that walk read this anew, and take what was found.
process.env.CHROMIUM ||= await ensureChromium();

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.spec.ts',
  fullyParallel: true,
  // A browser keeps two processors busy; with more walks at a time each only takes longer.
  workers: Math.ceil(processors / 2),
  // A busy machine can delay any walk; one that passes only the second time is reported as flaky.
  retries: 1,
  timeout: 90_000,
  expect: { timeout: 15_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: false,
    // Traces cost a quarter of the time: `npx playwright test --trace=on` for the walk in question.
    trace: 'off',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      // People see them.
      ignoreDefaultArgs: ['--hide-scrollbars'],
    },
  },
});
