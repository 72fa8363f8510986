import type { SecretAdmirersPaywallQuery } from '#/api/oblune/graphql/generated';
import { transformChatChannelMetadata } from '#/transformers/chat-channel/chatChannel';
import { readEach } from '#/transformers/readEach';
import { transformTopViewer, type TopViewer } from './viewer';

export interface SecretAdmirerRequest {
  profileId?: number;
  displayName: string;
  /** As the screen for a first message shows it. */
  picture?: string;
  unlockedPicture?: string;
  tags: { id: number; groupId: number; emoji: string; name: string }[];
  /** The room in which both are. */
  chatChannel?: { name: string; picture?: string; tagColour: string; avatarColourMix: number };
}

/** Either people who have looked at the profile, or people who have written. */
export type SecretAdmirersList =
  | { type: 'Viewer'; count: number; items: TopViewer[] }
  | { type: 'Request'; count: number; items: SecretAdmirerRequest[] };

type Answer = SecretAdmirersPaywallQuery['secretAdmirers'];
type List<Kind extends string> = Extract<NonNullable<NonNullable<Answer>['data']>, { __typename: Kind }>;
type RequestList = List<'SecretAdmirerMessageRequestList'>;

const transformRequest = ({
  profileId,
  displayName,
  picture,
  unlockedPicture,
  tags,
  chatChannel,
}: RequestList['items'][number]): SecretAdmirerRequest => ({
  profileId: profileId ?? undefined,
  displayName: displayName ?? '',
  picture: picture ?? undefined,
  unlockedPicture: unlockedPicture ?? undefined,
  tags: (tags ?? []).map(({ id, groupId, emoji, name }) => ({ id, groupId, emoji, name })),
  chatChannel: chatChannel
    ? {
        name: chatChannel.name,
        picture: chatChannel.picture ?? undefined,
        tagColour: chatChannel.tagColour,
        avatarColourMix: transformChatChannelMetadata(chatChannel.metadata).avatarColourMix,
      }
    : undefined,
});

const transformSecretAdmirerViewers = (
  { items }: List<'SecretAdmirerViewerList'>,
  count: number,
): SecretAdmirersList => ({ type: 'Viewer', count, items: readEach(items, transformTopViewer) });

const transformSecretAdmirerMessageRequests = (
  { items }: RequestList,
  count: number,
): SecretAdmirersList => ({ type: 'Request', count, items: readEach(items, transformRequest) });

/** A list of a kind that this version doesn't know is none. */
export function transformSecretAdmirers(answer: Answer): SecretAdmirersList | null {
  const { count = 0, data } = answer ?? {};
  switch (data?.__typename) {
    case 'SecretAdmirerViewerList':
      return transformSecretAdmirerViewers(data, count);
    case 'SecretAdmirerMessageRequestList':
      return transformSecretAdmirerMessageRequests(data, count);
    default:
      return null;
  }
}
