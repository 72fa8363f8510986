import { useEffect, useRef, useState } from 'react';

import { isDeviceBannedError } from '#/api/oblune/oblune-client/errors';
import { getAuthTokenClaims } from '#/api/oblune/session/accessTokenClaims';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { failureDetails } from '#/hooks/sign-in/providerFailure';
import { readReferral } from '#/hooks/sign-in/referral';
import { useSignIn } from '#/hooks/sign-in/useSignIn';
import { useBusy } from '#/hooks/state/useBusy';
import { navigateToAccountSuspended } from '#/navigation/navigateTo';
import { EMPTY_SIGN_UP_FORM, UserSignUpFormAtom } from '#/states/Authentication/userSignUpFormAtom';
import { AccessTokenAtom } from '#/states/Session/accessTokenAtom';
import { failureText } from '#/utils/failureText';
import type { CodeStatus } from './AnimatedCodeNumber';
import { verifyEmail } from './emailCodes';

export const CODE_LENGTH = 4;

/** How long an answer is shown before anything follows from it. */
const ANSWER_MS = 1000;

function isSessionOf(email: string) {
  const accessToken = AppAtomStore.get(AccessTokenAtom);
  return !!accessToken && getAuthTokenClaims(accessToken).email.toLowerCase() === email.toLowerCase();
}

export function useEmailVerification(onWrongCode: () => void) {
  const { t } = useLocalization();
  const { signUp, emailSignIn } = useSignIn();
  const { isBusy: isSigningUp, run } = useBusy();
  const startTimer = useTimeout();
  const [code, setCode] = useState<number[]>([]);
  const [status, setStatus] = useState<CodeStatus>('inProgress');
  const [error, setError] = useState('');
  const lastChange = useRef(0);
  // Whoever leaves before the answer comes has no account made for them.
  useEffect(() => () => void lastChange.current++, []);

  const explain = (failure: unknown) => setError(failureText(failure) ?? t('common.errors.tryAgain'));

  const makeAccount = async () => {
    const { email, password } = AppAtomStore.get(UserSignUpFormAtom);
    try {
      // With a session, the account exists already, and only the sign-in of the last try failed.
      if (!isSessionOf(email)) await signUp({ email, password, ...readReferral() });
      await emailSignIn(email, password);
      // Somebody who left in the meantime may be filling in the form again.
      if (isSessionOf(email)) AppAtomStore.set(UserSignUpFormAtom, EMPTY_SIGN_UP_FORM);
    } catch (failure) {
      LoggerService.error('Error submitting email verification code', failureDetails(failure));
      if (isDeviceBannedError(failure)) void navigateToAccountSuspended({ userIdentifier: email });
      else explain(failure);
    }
  };
  const finishSignUp = () => void run(makeAccount);

  const check = async (typed: string) => {
    const { email } = AppAtomStore.get(UserSignUpFormAtom);
    try {
      const answer = await verifyEmail(email, typed);
      return { isRight: answer.verifyEmail.success };
    } catch (failure) {
      return { isRight: false, failure };
    }
  };

  const typeCode = async (text: string) => {
    const digits = [...text].map(Number).filter((digit) => !Number.isNaN(digit));
    if (digits.length > CODE_LENGTH) return;
    const change = ++lastChange.current;
    setCode(digits);
    setStatus('inProgress');
    setError('');
    if (digits.length < CODE_LENGTH) return;

    const { isRight, failure } = await check(digits.join(''));
    // An answer about an earlier code says nothing about the one that is there now.
    if (change !== lastChange.current) return;
    if (isRight) {
      setStatus('correct');
      startTimer(finishSignUp, ANSWER_MS);
      return;
    }

    setStatus('wrong');
    onWrongCode();
    if (failure) explain(failure);
    startTimer(() => {
      if (change !== lastChange.current) return;
      setStatus('inProgress');
      setCode([]);
    }, ANSWER_MS);
  };

  return {
    code,
    status,
    error,
    typeCode,
    isSigningUp,
    finishSignUp,
    /** The right code leads on by itself, unless the account could not be made. */
    canRetry: status === 'correct' && error !== '',
  };
}
