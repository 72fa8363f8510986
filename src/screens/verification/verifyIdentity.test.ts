import { QueryObserver } from '@tanstack/react-query';

import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { Analytics } from '#/services/analytics/Analytics';
import { authenticatedUserQuery } from '#/services/session/session';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import { signIn } from '#/states/testing/signIn';
import { checkSelfie } from './verifyIdentity';

jest.mock('#/services/changes/waitToSendAgain');

const input = { profileId: 1, selfieImage: 'data:image/jpeg;base64,AA', profilePhotoUrl: 'a' };

const outOfAttempts = new ObluneHttpError({
  message: 'No more',
  extensions: {
    obluneError: 'ProfileVerificationError',
    obluneCode: 'MAX_IDENTITY_VERIFICATION_ATTEMPTS_REACHED',
  },
});

const success = { result: 'success', hasReachedMaxAttempts: false };
const failure = { result: 'fail', hasReachedMaxAttempts: false, reason_category: 'ai_failure' };

it.each([
  ['a match', { isVerified: true }, undefined, success],
  [
    'another person',
    { failureReason: 'NotSamePerson', hasReachedMaxAttempts: true },
    { failureReason: 'NotSamePerson', hasReachedMaxAttempts: true },
    { ...failure, hasReachedMaxAttempts: true, reason: 'NotSamePerson' },
  ],
  ['no verdict', { isVerified: false }, undefined, { ...failure, reason: 'unknown' }],
  [
    'a broken connection',
    new Error('Network Error'),
    { failureReason: 'transient', hasReachedMaxAttempts: false },
    { ...failure, reason: 'Error: Network Error', reason_category: 'transient' },
  ],
  [
    'no attempts left',
    outOfAttempts,
    { failureReason: 'unknown', hasReachedMaxAttempts: true },
    expect.objectContaining({ result: 'fail', hasReachedMaxAttempts: true }),
  ],
])('tells of %s', async (_name, answer, refusal, reported) => {
  const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockClear();
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockReturnValue(async () => {
    if (answer instanceof Error) throw answer;
    return { verifyIdentity: answer } as never;
  });

  const isVerified = reported === success;
  expect(await checkSelfie(input)).toEqual({ isVerified, refusal });
  expect(trackEvent.mock.calls).toEqual([
    ...(isVerified ? [['Verify Successful']] : []),
    ['Verify Result', reported],
  ]);
});

it.each([
  ['somebody is verified', { isVerified: false }, null],
  ['a new birthday applies', { isVerified: true, birthday: '2002-03-14' }, '2001-05-05'],
])('finds out that %s, though the answer was lost', async (_case, before, ageMatchDateOfBirth) => {
  jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined);
  AppAtomStore.set(AccessTokenAtom, 'token');
  signIn(1, { id: 1, ...before });
  jest.spyOn(ObluneClient, 'graphqlPrivate').mockImplementation((document) => async () => {
    if (String(document).includes('VerifyIdentity')) throw new Error('Network Error');
    return {
      user: { id: 1, profiles: [{ id: 1, isVerified: true, birthday: ageMatchDateOfBirth }] },
    } as never;
  });
  expect(await checkSelfie({ ...input, ageMatchDateOfBirth })).toEqual({ isVerified: true });
});

it('leaves nobody unverified by an answer that was on its way', async () => {
  jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined);
  const userAs = (isVerified: boolean) => ({ user: { profiles: [{ id: 1, isVerified }] } });
  let answerLate = () => {};
  const late = new Promise((resolve) => (answerLate = () => resolve(userAs(false))));
  const read = jest.fn().mockReturnValueOnce(late).mockResolvedValue(userAs(true));
  jest
    .spyOn(ObluneClient, 'graphqlPrivate')
    .mockImplementation(
      (document) => async () =>
        String(document).includes('VerifyIdentity') ? { verifyIdentity: { isVerified: true } } : read(),
    );
  const query = authenticatedUserQuery(1);
  queryClient.setQueryData(query.queryKey, userAs(false) as never);
  const stop = new QueryObserver(queryClient, query).subscribe(() => {});
  await checkSelfie(input);
  answerLate();
  await new Promise((resolve) => setTimeout(resolve));
  expect(queryClient.getQueryData(query.queryKey)).toEqual(userAs(true));
  stop();
});
