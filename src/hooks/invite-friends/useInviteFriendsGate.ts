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
  const query = useInviteFriendsPageQuery(undefined, options);
  const page = query.data?.inviteFriendsPage;
  const currentInvites = page?.currentInvites ?? 0;
  const gate = page?.gates.find((candidate) => candidate.context === context);
  const requiredInvites = gate?.requiredInvites ?? DEFAULT_REQUIRED_INVITES;

  return {
    ...query,
    gate,
    met: gate?.met === true,
    requiredInvites,
    currentInvites,
    /** How many friends still have to join. */
    missingInvites: Math.max(requiredInvites - currentInvites, 0),
  };
}
