import { waitFor } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import * as user from '#/hooks/user/useUser';
import { useViewersData } from './useViewersData';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

it('fails when the profile could not be read, as that does not mean that nobody looked', async () => {
  jest.spyOn(user, 'useActiveProfileId').mockReturnValue(7);
  jest.mocked(obluneFetch).mockReturnValue(async () => ({ profile: null }) as never);
  const { result } = renderAppHook(useViewersData);
  await waitFor(() => expect(result.current.error).toBeTruthy());
});
