import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useToast } from '#/hooks/toast/useToast';
import { navigateToVerification } from '#/navigation/navigateToVerification';
import { useHandleChatChannelError } from './useHandleChatChannelError';

jest.mock('#/navigation/navigateToVerification', () => ({ navigateToVerification: jest.fn() }));
jest.mock('#/hooks/toast/useToast', () => ({ useToast: jest.fn() }));

beforeEach(() => jest.mocked(navigateToVerification).mockClear());

test.each([
  ['DIRECT_MESSAGE_AGE_MISMATCH', 'toast'],
  ['UNVERIFIED_PROFILE', 'verification'],
  ['SOMETHING_NEW', 'caller'],
])('a conversation refused with %s is explained once, by the %s', async (obluneCode, expected) => {
  const showToast = jest.fn();
  jest.mocked(useToast).mockReturnValue({ showToast } as never);
  const explainOtherwise = jest.fn();
  const { result } = await renderAppHook(useHandleChatChannelError);
  const error = new ObluneHttpError({
    message: '',
    extensions: { obluneError: 'ChatRoomError', obluneCode },
  });
  result.current(error, 'Test', explainOtherwise);

  const explanations = { toast: showToast, verification: navigateToVerification, caller: explainOtherwise };
  const calls = Object.entries(explanations).flatMap(([by, explain]) =>
    jest.mocked(explain).mock.calls.map(() => by),
  );
  expect(calls).toEqual([expected]);
});
