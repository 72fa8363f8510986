import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { BlurToastContext } from '#/hooks/toast/useBlurToast';
import { useAccountDeletion } from './useAccountDeletion';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'device-1' }));
jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

it('does not claim that a request was sent when there is no profile to delete', async () => {
  const showToast = jest.fn();
  const { result } = renderHook(useAccountDeletion, {
    wrapper: ({ children }: PropsWithChildren) => (
      <BlurToastContext value={{ showToast }}>{children}</BlurToastContext>
    ),
  });
  await act(async () => result.current.confirm());
  await act(async () => result.current.confirm());
  expect(obluneFetch).not.toHaveBeenCalled();
  expect(result.current).toMatchObject({ stage: 'confirmation', isSending: false });
  expect(showToast).toHaveBeenCalledWith({ title: 'common.errors.tryAgain' });
});
