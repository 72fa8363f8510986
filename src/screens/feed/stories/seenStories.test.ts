import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { areChangesMade } from '#/services/changes/change';
import { useFlushSeenStories } from './seenStories';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

it('keeps them marked when the backend can’t be told while the feed is pulled', async () => {
  const data = (hasSeen: boolean) => ({ getStories: [{ stories: [{ id: 1, hasSeen }] }] });
  jest.mocked(obluneFetch).mockReturnValue(() => Promise.reject(new ObluneHttpError({ message: 'No' })));
  queryClient.setQueryData(['GetStories'], data(true));
  useFlushSeenStories()();
  queryClient.setQueryData(['GetStories'], data(false));
  await areChangesMade(1000);
  await new Promise((resolve) => setTimeout(resolve));
  expect(queryClient.getQueryData(['GetStories'])).toEqual(data(true));
});

it('asks nobody who logs out about the stories that they have seen', async () => {
  jest.mocked(obluneFetch).mockReturnValue(() => new Promise(() => {}));
  queryClient.setQueryData(['GetStories'], { getStories: [{ stories: [{ id: 1, hasSeen: true }] }] });
  useFlushSeenStories()();
  expect(await areChangesMade(5)).toBe(true);
});
