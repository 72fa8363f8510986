import { useInviteFriendsPageQuery, type InviteFriendsGateContext } from '#/api/oblune/graphql/generated';

const DEFAULT_REQUIRED_INVITES = 3;

type Options = Parameters<typeof useInviteFriendsPageQuery>[1];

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
