import { act } from '@testing-library/react';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { checkHandleIsValid, useTextInputAccountHandleCheck } from './useTextInputAccountHandleCheck';

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const asked: string[] = [];
const answers: Record<string, (message: string) => void> = {};

beforeEach(() => {
  jest.useFakeTimers();
  asked.length = 0;
  signIn(1, { id: 7, handle: 'ada' });
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation((_document, variables) => {
    const { handle } = variables as { handle: string };
    asked.push(handle);
    const answer = new Promise<string>((resolve) => void (answers[handle] = resolve));
    const toRecord = (message: string) => ({ checkIsValidAccountHandle: { success: !message, message } });
    return (() => answer.then(toRecord)) as never;
  });
});
afterEach(() => jest.useRealTimers());

it('asks once after a burst of typing, ignores an answer about an older text, and isn’t asked again by a save', async () => {
  const { result } = renderAppHook(useTextInputAccountHandleCheck, { initialProps: 'ada' });
  for (const text of ['Gr', 'Gre', '=Greta']) act(() => result.current.setText(text));
  await wait(700);
  act(() => result.current.setText('gretel'));
  await wait(700);
  answers.greta!('taken');
  await wait(0);
  expect(result.current.status).toBeUndefined();

  answers.gretel!('');
  await wait(0);
  expect(result.current.status).toBe('available');
  expect(await checkHandleIsValid('gretel')).toBeNull();
  expect(asked).toEqual(['greta', 'gretel']);
});

it('checks what was typed just before it is saved, but never one’s own', async () => {
  const saved = checkHandleIsValid('greta');
  await wait(0);
  answers.greta!('taken');
  expect(await saved).toBe('taken');

  expect(await checkHandleIsValid('ada')).toBeNull();
  expect(asked).toEqual(['greta']);
});
