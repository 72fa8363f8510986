import { actingProfile } from '../../core/acting';
import type { Context } from '../../core/domain';
import { forbidden, notFound } from '../../core/errors';
import type { Resolvers } from '../../core/schemaTypes';
import { withHandles } from '../feed/mentions';
import { requirePost } from '../feed/view';
import { releases } from '../music/state';
import type { Person } from '../people/state';
import { isClosed, requirePerson } from '../people/view';
import { addMessage } from './changes';
import { capabilitiesOf, channelById } from './state';
import { sharedChatRoom, sharedFeedPost, sharedItem, sharedProfile } from './systemMessages';
import { chatUserId } from './token';

interface Share {
  chatRoomIds: readonly string[];
  message: string;
}

/** Puts a card into every channel, or into none when one of them isn't the person's to write in. */
function share(
  context: Context,
  { chatRoomIds, message }: Share,
  describe: (own: Person) => Record<string, unknown>,
) {
  const { world } = context;
  const own = requirePerson(context, actingProfile(context));
  const userId = chatUserId(own.id);
  const oblune_data = describe(own);
  const channels = chatRoomIds.map((id) => {
    const channel = channelById(world, id);
    if (!channel || !capabilitiesOf(world, channel, userId).includes('send-message'))
      throw forbidden('Only members share into a channel');
    return channel;
  });
  for (const channel of channels)
    addMessage(world, channel, { userId, type: 'system', text: message.trim(), oblune_data });
  return { success: true };
}

export const shareResolvers = {
  chatRoomShareItem: (_, { input }, context) => {
    if (!releases(context.world).has(input.itemId)) throw notFound(`There is no release ${input.itemId}`);
    return share(context, input, (own) => sharedItem(context.world, own, input.itemId));
  },
  chatRoomShareProfile: (_, { input }, context) => {
    const person = requirePerson(context, input.profileId);
    if (isClosed(context, person.id)) throw forbidden('This profile is closed to you');
    return share(context, input, (own) => sharedProfile(context.world, own, person));
  },
  chatRoomShareChatRoom: (_, { input }, context) => {
    const room = channelById(context.world, input.chatRoomId);
    if (!room?.room) throw notFound(`There is no room ${input.chatRoomId}`);
    const { name = '', image } = room.data;
    return share(context, input, (own) => sharedChatRoom(own, { id: room.id, name, image }));
  },
  chatRoomShareFeedPost: (_, { input }, context) => {
    const post = requirePost(context, input.feedPostId);
    const { id, authorId, photos, videos, createdAt } = post;
    const author = requirePerson(context, authorId);
    const text = withHandles(context.world, post.text);
    const videoPoster = videos[0]?.posterUrl;
    return share(context, input, (own) =>
      sharedFeedPost(own, { id, author, text, photos, videoPoster, createdAt }),
    );
  },
} satisfies Resolvers['Mutation'];
