import { act } from '@testing-library/react';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useArtistSearch } from './ArtistSearch';

it('finds nothing missing before it has looked', () => {
  const { result } = renderAppHook(useArtistSearch);
  expect(result.current.results.isInitialLoading).toBe(false);
  act(() => result.current.setSearchText('mira'));
  expect(result.current.results.isInitialLoading).toBe(true);
});
