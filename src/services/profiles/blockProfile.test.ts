import { QueryObserver } from '@tanstack/react-query';

import { BlockStatus } from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { blockProfile, unblockProfile } from './blockProfile';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn(() => async () => ({})) }));

const PAGE = ['GetPublicProfilePage', { profileId: 9 }];
const pageOf = (blockStatus: BlockStatus | null) => ({ publicProfilePage: { profile: { blockStatus } } });

it('opens the page of somebody who was blocked and unblocked while it was being read', async () => {
  let answer!: (page: unknown) => void;
  queryClient.setQueryData(PAGE, pageOf(null));
  const queryFn = () => new Promise((resolve) => (answer = resolve));
  const stop = new QueryObserver(queryClient, { queryKey: PAGE, queryFn }).subscribe(() => {});

  const people = { profileId: 7, blockedProfileId: 9 };
  await blockProfile(people);
  expect(queryClient.getQueryData(PAGE)).toEqual(pageOf(BlockStatus.BLOCKING));
  await unblockProfile(people);
  answer(pageOf(null));
  await new Promise((resolve) => setTimeout(resolve));
  expect(queryClient.getQueryData(PAGE)).toEqual(pageOf(null));
  stop();
});
