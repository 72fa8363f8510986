import type { World } from '../../core/world';
import { answerInvite, removeMember } from '../chats/changes';
import { privateChannelId } from '../chats/seeds';
import { channelById } from '../chats/state';
import { chatUserId } from '../chats/token';
import { endFriendship } from '../friends/state';
import { people } from './state';

/** Ends the friendship and leaves the conversation of the two. Whoever has only asked for one isn't told. */
export function blockPerson(world: World, own: number, other: number) {
  endFriendship(world, own, other);
  const channel = channelById(world, privateChannelId(own, other));
  const member = channel?.members.get(chatUserId(own));
  if (channel && member?.status === 'member') removeMember(world, channel, member);
  if (channel && member?.status === 'pending') answerInvite(world, channel, member, false);
  people(world).blocks.add(`${own}:${other}`);
}
