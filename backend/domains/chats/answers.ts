import type { World } from '../../core/world';
import { demoHandleOf, demoIdOf } from '../people/seeds';
import { addMessage, answerInvite, markRead, setReaction, setTyping } from './changes';
import { ANSWERS, type AnswerRule } from './seeds';
import { capabilitiesOf, chats, partnerOf, userOf, type Channel, type Message } from './state';
import { chatUserId, profileIdOf } from './token';

const READS_MS = 900;
const TYPES_MS = 1600;

const later = (milliseconds: number) =>
  new Promise<void>((resolve) => void setTimeout(resolve, milliseconds).unref());

const hears = ({ hears: words }: AnswerRule, text: string) =>
  !words || words.some((word) => text.toLowerCase().includes(word));

/** The demo data's people only, and until somebody has used the chat as them. */
const isPlayed = (world: World, userId: string) =>
  demoHandleOf(profileIdOf(userId)) !== '' && !chats(world).users.has(userId);

/** They may have left or been blocked in the meantime, or picked up their phone. */
const mayAnswer = (world: World, channel: Channel, userId: string) =>
  isPlayed(world, userId) && capabilitiesOf(world, channel, userId).includes('send-message');

async function say(world: World, channel: Channel, userId: string, texts: readonly string[]) {
  for (const text of texts) {
    setTyping(world, channel, userOf(world, userId), true);
    await later(TYPES_MS);
    if (!mayAnswer(world, channel, userId)) return;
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
  await later(READS_MS);
  if (!partner || !isPlayed(world, partner.user_id)) return;
  const habits = ANSWERS.people[demoHandleOf(profileIdOf(partner.user_id))];
  if (partner.status === 'pending') {
    if (habits?.accepts === undefined) return;
    answerInvite(world, channel, partner, habits.accepts);
  }
  if (!mayAnswer(world, channel, partner.user_id)) return;
  markRead(world, channel, partner);
  const rule = habits?.when?.find((one) => hears(one, message.text));
  const line = nextOf(habits?.otherwise ?? ANSWERS.anybody, channel.cid);
  await follow(world, channel, message, partner.user_id, rule ?? { says: line ? [line] : [] });
}

async function answerInRoom(world: World, channel: Channel, message: Message) {
  const rule = ANSWERS.rooms[channel.id]?.find((one) => hears(one, message.text));
  const userId = rule && chatUserId(demoIdOf(rule.by));
  if (!userId || userId === message.userId) return;
  await later(READS_MS);
  if (mayAnswer(world, channel, userId)) await follow(world, channel, message, userId, rule);
}

/** People write back by themselves, so that one person alone can try a conversation. */
export function answer(world: World, channel: Channel, message: Message) {
  if (!chats(world).isAnswering) return;
  void (channel.room ? answerInRoom : answerPrivately)(world, channel, message);
}
