import { AppsFlyerUtils, type LinkParameters } from '#/services/attribution/AppsFlyerUtils';
import type { AuthParamList } from './routes';

type Query = Record<string, string>;

export interface AppLink {
  /** Host and path, as `/listen.oblune.test/profile`. */
  path: string;
  query: Query;
  params: LinkParameters;
}

/** Where a link leads. */
export type LinkTarget =
  | { to: 'track'; itemId: number; itemReleaseId?: number }
  | { to: 'profile'; profileId: number }
  | { to: 'chatRoom'; chatChannelExternalId: string }
  | { to: 'quizSubject'; quizSubjectId: number }
  | { to: 'feedPost'; feedPostId: number }
  | { to: 'reset-password'; params: AuthParamList['ResetPassword'] };

const isId = (value: unknown): value is number => Number.isSafeInteger(value) && Number(value) > 0;

/** By the last part of a link's path. A link that lacks what its page needs leads nowhere. */
const TARGETS: Record<string, (link: AppLink) => LinkTarget | null> = {
  track: ({ params: { itemId, itemReleaseId } }) =>
    isId(itemId)
      ? { to: 'track', itemId, itemReleaseId: isId(itemReleaseId) ? itemReleaseId : undefined }
      : null,
  profile: ({ params: { publicProfileId } }) =>
    isId(publicProfileId) ? { to: 'profile', profileId: publicProfileId } : null,
  chatRoom: ({ params: { chatChannelId } }) =>
    chatChannelId ? { to: 'chatRoom', chatChannelExternalId: chatChannelId } : null,
  quizSubject: ({ params: { quizSubjectId } }) =>
    isId(quizSubjectId) ? { to: 'quizSubject', quizSubjectId } : null,
  feedPost: ({ params: { feedPostId } }) => (isId(feedPostId) ? { to: 'feedPost', feedPostId } : null),
  'reset-password': ({ query: { code, email } }) =>
    code && email ? { to: 'reset-password', params: { code, email } } : null,
};

export const AppLinkNavigation = {
  /** Links come from outside and may contain anything; null when it isn't a link at all. */
  parse(url: string): AppLink | null {
    try {
      const { host, pathname, searchParams } = new URL(url);
      const query = Object.fromEntries(searchParams);
      return { path: `/${host}${pathname}`, query, params: AppsFlyerUtils.translateSubs(query) };
    } catch {
      return null;
    }
  },
  findTarget(link: AppLink): LinkTarget | null {
    const page = link.path.split('/').findLast(Boolean) ?? '';
    return Object.hasOwn(TARGETS, page) ? (TARGETS[page]?.(link) ?? null) : null;
  },
};
