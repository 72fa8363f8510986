import type { HomeCardSectionFragment } from '#/api/oblune/graphql/generated';
import { transformMeetProfileCardToDetailedFriend } from '#/transformers/friend/detailedFriend';
import { transformSuggestedProfiles } from '#/transformers/friend/suggestedProfile';
import { transformExplainScore, transformHomeCardSections } from './homeCards';

const person = { profileId: 3, name: 'Ada', chatChannels: [], friendshipStatus: 'PENDING' };
const score = (musicScore: number) => ({ __typename: 'CardContextMusicScore', musicScore, chatChannels: [] });
const room = (name: string) => ({ __typename: 'CardContextCommonChatroom', name });
const sections = [
  {
    data: {
      __typename: 'CardMusicMeetProfile',
      ...person,
      musicContext: [
        score(0.2),
        { __typename: 'CardContextLatestRelease' },
        {
          __typename: 'CardContextQuizScoreResult',
          score: 7,
          maximumScore: 10,
          timeSpentMilliseconds: 61_005,
        },
        { __typename: 'CardContextSomethingNew' },
        score(0.85),
      ],
    },
  },
  {
    explain: { RankScore: 0.8 },
    data: {
      __typename: 'CardMeetProfileMusicMatch',
      ...person,
      score: 0.734,
      musicMatchContext: [{ __typename: 'CardContextPhotoPost' }, ...['a', 'b', 'c', 'd'].map(room)],
    },
  },
] as unknown as HomeCardSectionFragment[];

test('a card holds what the deck shows, and the last of two scores', () => {
  const [card, ...others] = transformHomeCardSections(sections);
  expect(others).toEqual([]);
  expect(card).toMatchObject({
    musicScore: { formattedMusicScore: '85%' },
    musicQuizResults: [{ scoreRatio: '7/10', formattedTime: '01:01.005' }],
    hasBioPage: true,
    hasFeedPostPage: false,
  });
  // The picture in place of a missing one has no address; whoever stands on a card has asked.
  expect(transformMeetProfileCardToDetailedFriend(card!)).toMatchObject({
    picture: null,
    hasAsked: true,
  });
});

test('a suggestion names three rooms that both are in', () => {
  expect(transformSuggestedProfiles(sections)).toMatchObject([
    {
      formattedMusicScore: '73%',
      explain: { RankScore: 0.8 },
      chatChannels: [{ name: 'a' }, {}, { name: 'c' }],
    },
  ]);
});

test.each([
  [{ RankScore: 0.8 }, { value: 0.8, label: 'RankScore' }],
  [{}, { value: '-', label: 'RankScore' }],
  [
    { RankScore_Weight: 2, RankScore_Value: 0.4 },
    { direction: 'desc', weight: 2, value: 0.4, label: '[2] RankScore' },
  ],
])('explains the score of %j', (explain, entry) =>
  expect(transformExplainScore(explain as Record<string, number>, 'RankScore', 'desc')).toEqual(entry),
);
