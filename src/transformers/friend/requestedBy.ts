import { FriendshipStatus } from '#/api/oblune/graphql/generated';
import type { FriendRequester } from './types';

/** `requester` is who has asked where the status comes from. */
export const requestedBy = (requester: FriendRequester, status: FriendshipStatus | null | undefined) =>
  status === FriendshipStatus.PENDING ? requester : null;
