import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import type { ShareContent } from '#/navigation/routes';
import { signIn } from '#/states/testing/signIn';
import { shareInChatChannel } from './shareInChatChannel';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/services/changes/waitToSendAgain');
jest.mock('#/services/toast/systemToasts');

test('the same shared again into the same chats, chosen the other way round, is the same', async () => {
  signIn(1, { id: 7 });
  const ids: unknown[] = [];
  jest.mocked(obluneFetch).mockImplementation((_document, _variables, options) => async () => {
    ids.push(options?.requestId);
    throw new Error('Network Error');
  });
  const post = {
    contentVariant: 'feedPost',
    deeplinkGenerationData: { feedPostId: 3 },
  } as Partial<ShareContent>;
  for (const chatRoomIds of [
    ['a', 'b'],
    ['b', 'a'],
  ])
    await shareInChatChannel(post as ShareContent, { chatRoomIds, message: 'Hear hear' }).catch(() => {});
  expect(new Set(ids).size).toBe(1);
});
