import type { Page } from '@playwright/test';

import { PLACES } from './support/places';
import { expect, signIn, test } from './support/test';

type Answer = 'as usual' | 'fail' | 'never' | 'empty';

/** Longer than anybody waits. */
const LATE_MS = 20_000;

const emptied = (value: unknown): unknown => {
  if (Array.isArray(value)) return [];
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, part]) => [name, name === 'total' ? 0 : emptied(part)]),
  );
};

/** Decides how reads are answered from now on, or one of them alone. */
async function takeOverReads(page: Page) {
  let answer: Answer = 'as usual';
  let concerned: string | undefined;
  await page.route('**/api/graphql', async (route) => {
    const { query } = route.request().postDataJSON() as { query: string };
    const name = /^\s*query\s+(\w+)/.exec(query)?.[1];
    if (!name || answer === 'as usual' || (concerned && name !== concerned)) return route.continue();
    if (answer === 'never') return;
    if (answer === 'empty') {
      const full = await route.fetch();
      return route.fulfill({ json: emptied(await full.json()) });
    }
    const extensions = { code: 'INTERNAL_SERVER_ERROR' };
    return route.fulfill({ json: { data: null, errors: [{ message: 'No', extensions }] } });
  });
  return {
    answerReads(next: Answer, operation?: string) {
      answer = next;
      concerned = operation;
    },
  };
}

const retries = (page: Page) => page.getByRole('button', { name: 'Try again' }).filter({ visible: true });

const feedStands = (page: Page) => expect(page.getByRole('button', { name: /^Like/ }).first()).toBeVisible();

const RAVI = 1001;
const MIRA_SOL = 1031;

const PLACES_THAT_READ: typeof PLACES = {
  ...PLACES,
  'the own profile': ['Profile', { profileId: RAVI }],
  'an artist’s profile': ['Profile', { profileId: MIRA_SOL, isArtist: true }],
};

/** What they say when there is nothing; null where there is always something. */
const EMPTY: Record<string, string | null> = {
  'MainMusicFeed MusicFeedFriends': 'No music friends yet',
  ArtistMusicFeed: "Mira Sol's feed is empty.",
  MainHome: 'No matches found',
  Profile: null,
  'the own profile': 'Add your first vinyl',
  'an artist’s profile': null,
  FollowInfo: 'No followers yet',
  Collection: 'No Lathmarks Yet',
  Supporters: 'No collectors yet',
  Collectors: 'No collectors yet',
  FeaturedIn: 'Not on any wall yet',
  ProfileAlbums: 'No albums yet',
  ProfileTracks: 'No tracks yet',
  ProfileFriends: 'No friends yet',
  ProfileMusicFeedPosts: 'No post yet',
  ProfileMusicQuizResults: 'No quiz results yet',
  RecentlyPlayed: 'No recently played tracks yet',
  MusicScore: 'No artists yet',
  JoinedArtistChatChannels: 'No favorite artists yet',
  EditProfileImages: null,
  EditGrid: null,
  AddToGrid: 'Add music',
  AlbumItem: null,
  EarnCredits: null,
  Notifications: 'Nothing here yet',
  CommunityChannelMembers: 'No members yet',
  ArtistChatChannelsList: 'No chatrooms yet',
  MusicFeedPost: null,
  MusicFeedPostLikes: 'No likes yet',
  'MainActivity Viewers': 'No viewers yet',
  'MainActivity Friends': 'No friends yet',
  FriendsList: 'No friends yet',
  SettingsBlockedAccounts: 'No blocked accounts',
  SettingsNotifications: null,
  'Prompt SelectPrompt': 'No prompts right now',
  EditProfilePersonalStatus: null,
  Viewers: 'No viewers yet',
  SecretAdmirers: 'No secret admirers today',
  JoinArtistChatRoom: null,
  JoinCommunityChatChannel: null,
  UpdateCommunityChatChannel: null,
  CreateCommunityChatChannel: null,
  Blast: null,
  Vuviv: null,
  'MusicQuiz QuizSubject': null,
  'MusicQuiz GlobalLeaderboard': 'No record yet',
  'MusicQuiz MusicQuizShare': null,
};

for (const [name, empty] of Object.entries(EMPTY)) {
  test(`${name}: says what failed, is late or empty, and heals`, async ({ page, bridge }) => {
    await page.clock.install();
    await signIn(page, 'ravi@oblune.test');
    const { answerReads } = await takeOverReads(page);
    const openWhile = async (answer: Answer) => {
      answerReads('as usual');
      await page.reload();
      await feedStands(page);
      answerReads(answer);
      await bridge('navigate', ...PLACES_THAT_READ[name]!);
    };

    await openWhile('fail');
    await expect(retries(page).first()).toBeVisible();
    answerReads('as usual');
    await retries(page).first().click();
    await expect(retries(page)).toHaveCount(0);

    await openWhile('never');
    // The screen may begin to read only after the clock was moved.
    await expect(async () => {
      await page.clock.fastForward(LATE_MS);
      await expect(retries(page).first()).toBeVisible({ timeout: 1000 });
    }).toPass();

    await openWhile('empty');
    if (empty) await expect(page.getByText(empty).filter({ visible: true }).last()).toBeVisible();
    await expect(page.getByRole('progressbar').filter({ visible: true })).toHaveCount(0);
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  });
}

test('credits that couldn’t be read are nowhere a number', async ({ page, bridge }) => {
  const { answerReads } = await takeOverReads(page);
  answerReads('fail', 'GetSpendableProfileBalances');
  await signIn(page, 'ravi@oblune.test');
  await feedStands(page);
  for (const place of [
    ['Wallet', { source: 'userMenu' }],
    ['Blast', { trigger: 'chatScreenMessages' }],
  ] as const) {
    await bridge('navigate', ...place);
    await expect(page.getByRole('dialog').last()).toBeInViewport();
    await expect(page.getByText('0', { exact: true }).filter({ visible: true })).toHaveCount(0);
  }
});

test('a sheet is as high while it waits as when it is there', async ({ page, bridge, control }) => {
  await signIn(page, 'ravi@oblune.test');
  await feedStands(page);
  const room = { chatChannelExternalId: 'community-channel-second-voice' };
  for (const [operation, ...place] of [
    ['GetAccountProductBlast', 'Blast', { trigger: 'chatScreenMessages' }],
    ['GetAccountProductVuviv', 'Vuviv'],
    ['GetChatChannel', 'JoinCommunityChatChannel', room],
  ] as const) {
    await control('next', { operation, answer: 'delay', milliseconds: 2000 });
    await bridge('navigate', ...place);
    const sheet = page.getByRole('dialog').last();
    const waiting = sheet.getByRole('progressbar', { name: 'Loading' });
    await expect(waiting).toBeVisible();
    const { height } = (await sheet.boundingBox())!;
    await expect(waiting).toBeHidden();
    expect(Math.abs((await sheet.boundingBox())!.height - height)).toBeLessThan(2);
  }
});
