import type { World } from '../../core/world';
import { removeMember, updateMember } from '../chats/changes';
import { privateChannelId } from '../chats/seeds';
import { belongs, channelById, type Channel, type Member } from '../chats/state';
import { chatUserId } from '../chats/token';
import { endFriendship } from '../friends/state';
import { people } from './state';

/** Ends the friendship and leaves the conversation of the two, in which nobody can write until it is undone. */
export function setBlock(world: World, own: number, other: number, isBlocked: boolean) {
  people(world).blocks[isBlocked ? 'add' : 'delete'](`${own}:${other}`);
  if (isBlocked) {
    endFriendship(world, own, other);
    people(world).follows.delete(`${other}:${own}`);
  }
  const channel = channelById(world, privateChannelId(own, other));
  const member = channel?.members.get(chatUserId(own));
  if (!channel || !member) return;
  if (isBlocked && belongs(channel, member.user_id)) removeMember(world, channel, member);
  // The other one may write no more, or again.
  updateMember(world, channel, member, isBlocked ? {} : returnOf(channel, member));
}

/** Whoever unblocks somebody finds the conversation as it was: still a request, or still deleted. */
function returnOf({ messages }: Channel, { user_id, status, deletedUntil = '' }: Member): Partial<Member> {
  const isLeft = status === 'left' && messages.some(({ created_at }) => created_at > deletedUntil);
  if (!isLeft) return {};
  return { status: messages.some(({ userId }) => userId === user_id) ? 'member' : 'pending' };
}
