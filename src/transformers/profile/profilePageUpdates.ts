import type { GetPublicProfilePageQuery, SocialMediaFragment } from '#/api/oblune/graphql/generated';

type CachedPage = GetPublicProfilePageQuery | undefined;
type ProfilePage = NonNullable<GetPublicProfilePageQuery['publicProfilePage']>;
type Maybe<Value> = Value | null | undefined;

interface ProfileEdit extends Partial<Record<(typeof SOCIAL_LINKS)[number], Maybe<string>>> {
  displayName?: Maybe<string>;
  handle?: Maybe<string>;
  description?: Maybe<string>;
  cover?: Maybe<string>;
  birthday?: Maybe<string>;
}

export const SOCIAL_LINKS = ['instagram', 'twitter', 'tiktok', 'snapchat', 'website'] as const;

/** The page with a profile edit in it, shown while the edit is on its way. */
export const transformProfileUpdate = (edit: ProfileEdit, cached: CachedPage) =>
  patchPage(cached, ({ profile, socialMedia }) => ({
    profile: {
      ...profile,
      name: edit.displayName ?? profile.name,
      handle: edit.handle ?? profile.handle,
      description: edit.description ?? profile.description,
      cover: edit.cover ?? profile.cover,
      birthday: edit.birthday ?? profile.birthday,
    },
    socialMedia: patchLinks(edit, socialMedia),
  }));

export const transformProfilePicturesUpdate = (
  { pictures }: { pictures?: Maybe<string[]> },
  cached: CachedPage,
) =>
  patchPage(cached, ({ profile }) =>
    pictures ? { profile: { ...profile, pictures, picture: pictures[0] ?? profile.picture } } : {},
  );

export const transformProfileStatusUpdate = ({ displayText }: { displayText: string }, cached: CachedPage) =>
  patchPage(cached, ({ profile }) => ({
    profile: {
      ...profile,
      personalStatus: { __typename: 'ProfilePersonalStatus', displayText, setAt: new Date().toISOString() },
    },
  }));

/** Without a cached page nothing is changed: half a page would be shown as a whole one. */
export function patchPage(
  cached: CachedPage,
  patch: (page: ProfilePage) => Partial<ProfilePage>,
): CachedPage {
  const page = cached?.publicProfilePage;
  return page ? { ...cached, publicProfilePage: { ...page, ...patch(page) } } : undefined;
}

const patchLinks = (edit: ProfileEdit, links: Maybe<SocialMediaFragment>): SocialMediaFragment => ({
  __typename: 'SocialMedia',
  ...links,
  ...Object.fromEntries(SOCIAL_LINKS.map((name) => [name, edit[name] ?? (links ? links[name] : '')])),
});
