import type { Context } from './domain';
import { answerGraphql, createSchema } from './graphql';
import { createWorld } from './world';

const accept = () => ({ success: true });
const schema = createSchema([
  {
    name: 'careless',
    resolvers: {
      Query: { isFollowingProfile: () => true },
      Mutation: { likeFeedPost: accept, kickChatChannelMember: accept },
    },
  },
]);
const context = { world: createWorld(''), account: { profileIds: [1] } } as unknown as Context;

test.each([
  [
    'a change in one’s own name',
    'mutation { likeFeedPost(input: { feedPostId: 9, profileId: 1 }) { success } }',
    [],
  ],
  [
    'a change in another name',
    'mutation { likeFeedPost(input: { feedPostId: 9, profileId: 2 }) { success } }',
    ['FORBIDDEN'],
  ],
  ['a question in another name', '{ isFollowingProfile(profileId: 2, followeeId: 3) }', ['FORBIDDEN']],
  [
    'a change that is about another one',
    'mutation { kickChatChannelMember(input: { chatRoomId: "a", profileId: 2 }) { success } }',
    [],
  ],
  ['what nobody has built', '{ getStories { stories { id } } }', ['NOT_IMPLEMENTED']],
])('%s', async (_name, query, codes) => {
  const { errors = [] } = JSON.parse(JSON.stringify(await answerGraphql(schema, { query }, context)));
  expect(errors.map(({ extensions }: any) => extensions.code)).toEqual(codes);
});
