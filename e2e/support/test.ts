import { test as base, type Page } from '@playwright/test';

import { DEMO_PASSWORD } from '../../backend/domains/accounts/state';
import { startBackend, type Backend } from '../../backend/server';

interface Controls {
  /** Calls one of the backend's control actions: `control('expire-tokens')`. */
  (action: string, body?: object): Promise<any>;
}

/** What the app offers to walks: `bridge('setOnline', false)`. */
export type Bridge = (name: string, ...args: unknown[]) => Promise<unknown>;

interface WorkerFixtures {
  backend: Backend;
}

interface TestFixtures {
  control: Controls;
  bridge: Bridge;
  /** Errors that the page reported; a walk that expects one removes it. */
  pageErrors: string[];
}

/** Each worker has a backend of its own, and each walk finds it as it is at a fresh start. */
export const test = base.extend<TestFixtures, WorkerFixtures>({
  backend: [
    async ({}, provide) => {
      const backend = await startBackend({ port: 0 });
      await provide(backend);
      await backend.close();
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ backend }, provide) => provide(backend.origin),
  control: async ({ backend, request }, provide) => {
    backend.reset();
    const control: Controls = async (action, body = {}) => {
      const answer = await request.post(`${backend.origin}/control/${action}`, { data: body });
      if (!answer.ok())
        throw new Error(`control/${action} answered ${answer.status()}: ${await answer.text()}`);
      return answer.json();
    };
    // Nothing opens by itself in front of a walk that is about something else.
    await control('flags', { app_dailyRewardsEnabled: false });
    await provide(control);
  },
  bridge: async ({ page }, provide) =>
    provide((name, ...args) =>
      page.evaluate(
        ([handle, values]) => (window as any).oblune[handle as string](...(values as unknown[])),
        [name, args],
      ),
    ),
  pageErrors: [
    async ({ page, control: _ready }, provide) => {
      const errors: string[] = [];
      page.on('pageerror', (error) => errors.push(error.message));
      // A running `npm run dev` may serve the page: what is saved meanwhile mustn't reload it.
      await page.routeWebSocket(/\/(hot|message)$/, () => {});
      await provide(errors);
      test.expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';

export { DEMO_PASSWORD };

/** The quick way in, for walks that are about something else: the session of a real sign-in, stored once. */
export async function signIn(page: Page, email: string, password = DEMO_PASSWORD) {
  const answer = await page.request.post('/api/auth/login', { data: { email, password } });
  if (!answer.ok()) throw new Error(`Sign-in of ${email} answered ${answer.status()}`);

  await page.goto('/');
  await page.evaluate(
    (tokens) => localStorage.setItem('oblune/DevelopmentSecureStore/session-tokens', tokens),
    JSON.stringify(await answer.json()),
  );
  await page.reload();
}

/** Lets the app notify, and waits until the backend knows where to send its pushes. */
export async function allowNotifications(page: Page, bridge: Bridge) {
  await bridge('setPermission', 'notifications', 'granted');
  const registered = page.waitForResponse(/\/users\/add-device-token$/);
  await page.reload();
  await registered;
}
