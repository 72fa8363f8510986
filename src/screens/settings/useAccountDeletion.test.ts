import { act } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useAccountDeletion } from './useAccountDeletion';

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
