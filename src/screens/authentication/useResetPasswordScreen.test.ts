import { act } from '@testing-library/react';
import { AxiosError } from 'axios';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { useSignIn } from '#/hooks/sign-in/useSignIn';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useResetPasswordScreen } from './useResetPasswordScreen';

jest.mock('#/hooks/sign-in/useSignIn', () => ({ useSignIn: jest.fn() }));

const refused = new AxiosError('Wrong', '', undefined, {}, { status: 401 } as never);
const broken = new AxiosError('Server', '', undefined, {}, { status: 500 } as never);
const reset = jest.spyOn(ObluneClient, 'resetPassword');
const emailSignIn = jest.fn();

/** The outcome of each press on the button, given the backend's answers. */
async function pressAll(answers: [reset: boolean | Error, signIn?: Error][]) {
  jest.mocked(useSignIn).mockReturnValue({ emailSignIn } as never);
  const { result } = renderAppHook(() => useResetPasswordScreen({ oneTimeToken: 'code', email: 'a@b.c' }));
  const outcomes: unknown[] = [];
  for (const [resetAnswer, signInFailure] of answers) {
    reset.mockImplementationOnce(async () => {
      if (resetAnswer instanceof Error) throw resetAnswer;
      return resetAnswer;
    });
    emailSignIn.mockImplementationOnce(async () => {
      if (signInFailure) throw signInFailure;
    });
    const press = () =>
      result.current.resetPassword('a-new-one').then(
        () => 'in',
        (error) => error.message,
      );
    outcomes.push(await act(press));
    emailSignIn.mockReset();
  }
  return outcomes;
}

const LINK = 'common.errors.notValidLink';

it.each<[string, Parameters<typeof pressAll>[0], string[]]>([
  ['a refused link is tried again', [[false], [true]], [LINK, 'in']],
  ['a server fault says nothing about the link', [[broken], [true]], ['Server', 'in']],
  ['a reset whose answer was lost leads in all the same', [[broken], [false]], ['Server', 'in']],
  ['a lost reset that never arrived was refused', [[broken], [false, refused]], ['Server', LINK]],
  ['only the sign-in is missing', [[true, broken], [false]], ['Server', 'in']],
])('%s', async (_name, answers, outcomes) => {
  expect(await pressAll(answers)).toEqual(outcomes);
});
