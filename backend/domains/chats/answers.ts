import type { World } from '../../core/world';
import { demoHandleOf, demoIdOf } from '../people/seeds';
import { addMessage, answerInvite, markRead, setReaction, setTyping } from './changes';
import { isConnected } from './events';
import { ANSWERS, type AnswerRule } from './seeds';
import { capabilitiesOf, chats, partnerOf, userOf, type Channel, type Message } from './state';
import { chatUserId, profileIdOf } from './token';

const READS_MS = 900;
const TYPES_MS = 1600;

const later = (milliseconds: number) =>
  new Promise<void>((resolve) => void setTimeout(resolve, milliseconds).unref());

const hears = ({ hears: words }: AnswerRule, text: string) =>
  !words || words.some((word) => text.toLowerCase().includes(word));

/** They may have left or been blocked in the meantime. */
const mayWrite = (world: World, channel: Channel, userId: string) =>
  capabilitiesOf(world, channel, userId).includes('send-message');

async function say(world: World, channel: Channel, userId: string, texts: readonly string[]) {
  for (const text of texts) {
    setTyping(world, channel, userOf(world, userId), true);
    await later(TYPES_MS);
    // They may have picked up their phone.
    if (!mayWrite(world, channel, userId) || isConnected(world, userId)) return;
    addMessage(world, channel, { userId, text });
  }
}

async function follow(world: World, channel: Channel, message: Message, userId: string, rule: AnswerRule) {
  if (rule.reacts) setReaction(world, channel, message, { type: rule.reacts, userId, isOn: true });
  await say(world, channel, userId, rule.says ?? []);
}

const turns = new Map<string, number>();

/** Several in turn, so that nobody repeats themselves straight away. */
function nextOf(lines: readonly string[], whose: string) {
  const turn = turns.get(whose) ?? 0;
  turns.set(whose, turn + 1);
  return lines[turn % lines.length];
}

async function answerPrivately(world: World, channel: Channel, message: Message) {
  const partner = partnerOf(channel, message.userId);
  if (!partner || isConnected(world, partner.user_id)) return;
  const habits = ANSWERS.people[demoHandleOf(profileIdOf(partner.user_id))];

  await later(READS_MS);
  if (partner.status === 'pending') {
    if (habits?.accepts === undefined) return;
    answerInvite(world, channel, partner, habits.accepts);
  }
  if (!mayWrite(world, channel, partner.user_id)) return;
  markRead(world, channel, partner);
  const rule = habits?.when?.find((one) => hears(one, message.text));
  const line = nextOf(habits?.otherwise ?? ANSWERS.anybody, channel.cid);
  await follow(world, channel, message, partner.user_id, rule ?? { says: line ? [line] : [] });
}

async function answerInRoom(world: World, channel: Channel, message: Message) {
  const rule = ANSWERS.rooms[channel.id]?.find((one) => hears(one, message.text));
  const userId = rule && chatUserId(demoIdOf(rule.by));
  if (!userId || userId === message.userId || isConnected(world, userId)) return;
  await later(READS_MS);
  await follow(world, channel, message, userId, rule);
}

/** Whoever isn't at their phone writes back all the same, so that one person alone can try a conversation. */
export function answer(world: World, channel: Channel, message: Message) {
  if (!chats(world).isAnswering) return;
  void (channel.room ? answerInRoom : answerPrivately)(world, channel, message);
}
