import { act, waitFor } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { SessionEndedError } from '#/core/session/currentSession';
import { signOut } from '#/hooks/auth/useSignOut';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import * as user from '#/hooks/user/useUser';
import * as session from '#/services/session/session';
import { showErrorToast, showSuccessToast } from '#/services/toast/systemToasts';
import { useAccountDeletion } from './useAccountDeletion';

jest.mock('#/services/toast/systemToasts');
jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

it('does not claim that a request was sent when there is no profile to delete', async () => {
  const showToast = jest.fn();
  const { result } = renderAppHook(useAccountDeletion, { showToast });
  await act(async () => result.current.confirm());
  await act(async () => result.current.confirm());
  expect(obluneFetch).not.toHaveBeenCalled();
  expect(result.current).toMatchObject({ stage: 'confirmation', isSending: false });
  expect(showToast).toHaveBeenCalledWith({ title: 'common.errors.tryAgain' });
});

it('says goodbye when only the answer to the deletion was lost', async () => {
  jest.spyOn(user, 'useActiveProfileId').mockReturnValue(7);
  jest.mocked(obluneFetch).mockReturnValue(() => Promise.reject(new Error('Network Error')));
  // The account is gone, and nobody gets a new token for it.
  const refresh = jest.spyOn(ObluneClient, 'forceTokenRefresh').mockImplementation(async () => {
    await signOut({ hasSessionExpired: true, reason: 'ACCOUNT_DELETED' });
    throw new SessionEndedError();
  });
  const showToast = jest.fn();
  const { result } = renderAppHook(useAccountDeletion, { showToast });
  await act(async () => result.current.confirm());
  await act(async () => result.current.confirm());
  await waitFor(() => expect(showSuccessToast).toHaveBeenCalledWith('Your account has been deleted.'));
  expect(showToast).not.toHaveBeenCalled();
  expect(showErrorToast).not.toHaveBeenCalled();
  refresh.mockRestore();
});

it('says that the deletion has failed while the account is there', async () => {
  jest.spyOn(user, 'useActiveProfileId').mockReturnValue(7);
  jest.mocked(obluneFetch).mockReturnValue(() => Promise.reject(new Error('Network Error')));
  jest.spyOn(session, 'refreshSession').mockResolvedValue();
  const showToast = jest.fn();
  const { result } = renderAppHook(useAccountDeletion, { showToast });
  await act(async () => result.current.confirm());
  await act(async () => result.current.confirm());
  await waitFor(() => expect(showToast).toHaveBeenCalledWith({ title: 'common.errors.tryAgain' }));
});
