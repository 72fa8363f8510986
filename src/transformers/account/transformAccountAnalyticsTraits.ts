import type { ProfileFragment } from '#/api/oblune/graphql/generated';

export const transformAccountAnalyticsTraits = (profile: ProfileFragment) => ({
  handle: profile.handle,
  name: profile.displayName,
  profileEmail: profile.email,
  profileUuid: profile.uuid,
});
