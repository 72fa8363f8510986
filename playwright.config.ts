import { defineConfig } from '@playwright/test';

import processors from './scripts/processors.js';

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
      executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        // The browser's own pages, which it prepares beside each of ours.
        '--disable-features=PreloadTopChromeWebUI',
        '--autoplay-policy=no-user-gesture-required',
      ],
    },
  },
});
