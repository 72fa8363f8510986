import type { Page } from '@playwright/test';

import { DEMO_PASSWORD, signIn } from './test';

/** A new account, as it is after the code from the mail. */
export async function signUp(page: Page, email: string) {
  const ask = (query: string) => page.request.post('/api/graphql', { data: { query } });
  await ask(
    `mutation { requestEmailVerification(requestEmailVerificationInput: { email: "${email}", context: Mobile }) { success } }`,
  );
  const { code } = (await (await page.request.get('/control/mails')).json()).at(-1);
  await ask(`mutation { verifyEmail(verifyEmailInput: { email: "${email}", code: "${code}" }) { success } }`);
  await page.request.post('/api/auth/sign-up', { data: { email, password: DEMO_PASSWORD } });
  await signIn(page, email);
}
