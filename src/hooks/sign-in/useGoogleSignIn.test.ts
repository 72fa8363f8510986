import { LoggerService } from '#/core/logger/LoggerService';
import { googleSignIn as phone, GoogleSignInError } from '#/platform/google-sign-in';
import { useGoogleSignIn } from './useGoogleSignIn';

const mockSignIn = jest.fn();
jest.mock('./useSignIn', () => ({ useSignIn: () => ({ googleSignIn: mockSignIn }) }));
jest.mock('#/platform/google-sign-in', () => ({
  ...jest.requireActual('#/platform/google-sign-in'),
  googleSignIn: { signIn: jest.fn(), signOut: jest.fn() },
}));

const chooser = jest.mocked(phone!);
const logged = (['warn', 'error'] as const).map((level) =>
  jest.spyOn(LoggerService, level).mockReturnValue(),
);

beforeEach(() => jest.clearAllMocks());

test('the phone’s account signs in, and can be chosen again the next time', async () => {
  chooser.signIn.mockResolvedValue({ idToken: 'token', email: 'ada@oblune.test' });
  await useGoogleSignIn()();
  expect(mockSignIn.mock.lastCall[0]).toMatchObject({ credential: 'token', email: 'ada@oblune.test' });
  expect(chooser.signOut).toHaveBeenCalled();
});

test.each<[string, () => void, boolean, number, number]>([
  ['a changed mind', () => chooser.signIn.mockResolvedValue(null), false, 0, 0],
  ['no token', () => chooser.signIn.mockResolvedValue({ idToken: null, email: 'a@b.test' }), false, 0, 1],
  ['a chooser that is open', () => fail('in-progress'), false, 1, 0],
  ['a phone without Google’s services', () => fail('no-play-services'), true, 0, 1],
])('after %s nobody is signed in', async (_case, prepare, isPassedOn, warnings, errors) => {
  prepare();
  const outcome = await useGoogleSignIn()().then(
    () => false,
    () => true,
  );
  expect(outcome).toBe(isPassedOn);
  expect(logged.map(({ mock }) => mock.calls.length)).toEqual([warnings, errors]);
  expect(mockSignIn).not.toHaveBeenCalled();
  expect(chooser.signOut).not.toHaveBeenCalled();
});

const fail = (reason: GoogleSignInError['reason']) =>
  chooser.signIn.mockRejectedValue(new GoogleSignInError(reason, reason));
