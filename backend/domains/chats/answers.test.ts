import type { Context } from '../../core/domain';
import { createWorld, type World } from '../../core/world';
import { setBlock } from '../people/blocks';
import { addPerson, people } from '../people/state';
import { notePresence } from './changes';
import { writeTo } from './direct';
import { channelById } from './state';
import { chatUserId } from './token';

const RAVI = 1001;
const INES = 1002;

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const signUp = (world: World) => addPerson(world, { name: 'Lena', handle: 'lena' }).id;

interface Case {
  who: string;
  isAnswered: boolean;
  find?(world: World): number;
  meanwhile?(world: World): void;
}

test.each<Case>([
  { who: 'somebody of the demo data', isAnswered: true },
  {
    who: 'whoever has blocked the writer meanwhile',
    isAnswered: false,
    meanwhile: (world) => setBlock(world, RAVI, INES, true),
  },
  {
    who: 'whoever has used the chat',
    isAnswered: false,
    meanwhile: (world) => notePresence(world, chatUserId(INES)),
  },
  { who: 'whoever has just signed up', isAnswered: false, find: signUp },
])('$who answers by themselves: $isAnswered', async ({ isAnswered, find = () => INES, meanwhile }) => {
  const world = createWorld('');
  people(world).byId.get(RAVI)!.isVerified = true;
  const context = { world, account: { profileIds: [RAVI] } } as unknown as Context;
  const recipientProfileId = find(world);
  const { channelId } = writeTo(context, { profileId: RAVI, recipientProfileId, message: 'Hi' });
  const { messages, members } = channelById(world, channelId)!;
  members.get(chatUserId(recipientProfileId))!.status = 'member';
  const before = messages.length;
  meanwhile?.(world);
  await jest.advanceTimersByTimeAsync(5000);
  expect(messages.length > before).toBe(isAnswered);
});
