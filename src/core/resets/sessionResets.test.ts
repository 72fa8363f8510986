import { currentSession, isCurrentSession } from '../session/currentSession';
import { registerReset, runResets } from './sessionResets';

test('each phase begins when the one before it has ended, also when a reset fails', async () => {
  const steps: string[] = [];
  const forget = (phase: string, milliseconds: number) => async () => {
    await new Promise((resolve) => setTimeout(resolve, milliseconds));
    steps.push(phase);
  };
  registerReset('queries', forget('queries', 0));
  registerReset('user', forget('user', 5));
  registerReset('forms', () => Promise.reject(new Error('Broken')));
  registerReset('forms', forget('forms', 10));
  await runResets('sign-out');
  expect(steps).toEqual(['forms', 'user', 'queries']);
});

test('the session is over before anything of it is forgotten', async () => {
  const session = currentSession();
  let isOver = false;
  registerReset('forms', () => {
    isOver = !isCurrentSession(session);
  });
  await runResets('expiry');
  expect(isOver).toBe(true);
});
