import type { UseQueryOptions } from '@tanstack/react-query';

import {
  useInviteFriendsPageQuery,
  type InviteFriendsGateContext,
  type InviteFriendsPageQuery,
} from '#/api/oblune/graphql/generated';

const DEFAULT_REQUIRED_INVITES = 3;

type Options = Omit<UseQueryOptions<InviteFriendsPageQuery>, 'queryKey'>;

/** The backend's verdict on whether enough invited friends have joined to open a feature. */
export function useInviteFriendsGate(context: InviteFriendsGateContext, options?: Options) {
  const { data, isLoading, refetch } = useInviteFriendsPageQuery(undefined, options);
  const page = data?.inviteFriendsPage;
  const gate = page?.gates.find((candidate) => candidate.context === context);

  return {
    gate,
    met: gate?.met === true,
    requiredInvites: gate?.requiredInvites ?? DEFAULT_REQUIRED_INVITES,
    currentInvites: page?.currentInvites ?? 0,
    isLoading,
    refetch,
  };
}
