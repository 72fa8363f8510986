import type { World } from '../../core/world';
import { accountOfProfile, accounts, endSessions } from '../accounts/state';
import { updateMember } from '../chats/changes';
import { letGo } from '../chats/rooms';
import { chats } from '../chats/state';
import { chatUserId } from '../chats/token';
import { supports, walls } from '../collectables/state';
import { feed } from '../feed/state';
import { endFriendship, friendships } from '../friends/state';
import { namedPerson, pairsOf, people } from '../people/state';
import { quiz } from '../quiz/state';

/** Nothing that somebody showed or wrote stays, except for their half of conversations that others keep. */
export function deletePerson(world: World, id: number) {
  const { byId, follows } = people(world);
  const gone = namedPerson(id, { name: 'Unavailable', handle: `unavailable${id}` }, { isDeleted: true });
  Object.assign(byId.get(id)!, gone);
  for (const { from, to } of friendships(world).slice())
    if (from === id || to === id) endFriendship(world, from, to);
  for (const [one, other] of pairsOf(follows))
    if (one === id || other === id) follows.delete(`${one}:${other}`);

  const { posts, replies } = feed(world);
  const deletedAt = world.clock.now().toISOString();
  for (const said of [...posts, ...replies]) if (said.authorId === id) said.deletedAt ??= deletedAt;

  walls(world).delete(id);
  for (const [itemId, given] of supports(world))
    supports(world).set(
      itemId,
      given.filter(({ profileId }) => profileId !== id),
    );
  quiz(world).results = quiz(world).results.filter(({ profileId }) => profileId !== id);

  for (const channel of chats(world).channels.values()) {
    const member = channel.members.get(chatUserId(id));
    if (member && channel.room) letGo(world, channel, member);
    else if (member) updateMember(world, channel, member, { status: 'left' });
  }

  const account = accountOfProfile(world, id);
  if (!account) return;
  accounts(world).byId.delete(account.id);
  endSessions(world, account.id);
}
