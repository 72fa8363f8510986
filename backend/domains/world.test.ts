import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { MEDIA } from '../core/files';
import { createWorld } from '../core/world';
import { COLLECTING, WALLS } from './collectables/seeds';
import { CREDITS } from './credits/seeds';
import { POSTS, SONGS, STORIES, type Heard, type ReplySeed } from './feed/seeds';
import { releases } from './music/state';
import { FANS, PEOPLE, RELATIONS, TEXTS } from './people/seeds';
import { VIEWERS } from './viewers/seeds';

const handles = new Set([...PEOPLE, ...FANS].map(({ handle }) => handle));
const known = releases(createWorld(''));
const pairs = new Set(RELATIONS.friendships.flatMap(({ from, to }) => [`${from} ${to}`, `${to} ${from}`]));

let faults: string[] = [];
const must = (holds: unknown, where: string, what: string) =>
  void (holds || faults.push(`${where}: ${what}`));

const people = (where: string, ...named: string[]) => {
  named.forEach((handle) => must(handles.has(handle), where, `nobody is called ${handle}`));
  must(new Set(named).size === named.length, where, 'names somebody twice');
};
const heard = (where: string, { release, song }: Heard) => {
  if (release) must(known.has(release), where, `no release ${release}`);
  if (song) must(SONGS[song], where, `no song ${song}`);
};
const file = (where: string, path: string) => must(existsSync(join(MEDIA, path)), where, `no file ${path}`);

beforeEach(() => {
  faults = [];
});

test('everything that the demo people play, answer and view exists', () => {
  for (const {
    handle,
    pictures,
    cover,
    prompts = [],
    plays = [],
    topTracks = [],
    topArtists = [],
  } of PEOPLE) {
    [...pictures, ...(cover ? [cover] : [])].forEach((name) => file(handle, `${name}.svg`));
    prompts.forEach((answer) => heard(handle, answer));
    must(
      prompts.every(({ prompt }) => TEXTS.promptCatalogue.some(({ id }) => id === prompt)),
      handle,
      'answers an unknown prompt',
    );
    [...topTracks, ...plays.map(([release]) => release)].forEach((release) => heard(handle, { release }));
    people(handle, ...topArtists);
  }
  for (const [viewed, { visits, admirers }] of Object.entries(VIEWERS)) {
    const answers = PEOPLE.find(({ handle }) => handle === viewed)?.prompts ?? [];
    people(`viewers of ${viewed}`, ...visits.map(({ by }) => by));
    people(
      `admirers of ${viewed}`,
      ...admirers.items.map((item) => (typeof item === 'string' ? item : item.by)),
    );
    visits.forEach(({ by, promptPlayed }) =>
      must(
        !promptPlayed || answers.some(({ release }) => release === promptPlayed),
        viewed,
        `${by} played nothing`,
      ),
    );
  }
  expect(faults).toEqual([]);
});

test('the feed names people, tracks and files that exist, and nothing is older than what it answers', () => {
  const posts = new Map(POSTS.map((post) => [post.id, post]));
  const checkReplies = (replies: ReplySeed[] = [], before: number) =>
    replies.forEach(({ id, by, likedBy, minutesAgo, replies: further }) => {
      people(`reply ${id}`, by, ...(likedBy?.split(' ') ?? []));
      must(minutesAgo <= before, `reply ${id}`, 'older than what it answers');
      checkReplies(further, minutesAgo);
    });

  Object.entries(SONGS).forEach(([key, { cover, sound }]) => {
    file(key, `covers/${cover}.svg`);
    file(key, `tracks/${sound}.mp3`);
  });
  for (const post of POSTS) {
    const { id, by, minutesAgo, likedBy, artists = [], photos = [], video, poll = [], repostOf } = post;
    const where = `post ${id}`;
    people(where, by);
    people(where, ...(likedBy?.split(' ') ?? []));
    people(where, ...artists);
    people(where, ...poll.flatMap(({ voters }) => voters));
    [post, ...poll].forEach((track) => heard(where, track));
    photos.forEach((name) => file(where, `${name}.svg`));
    if (video) file(where, `video/${video}.mp4`);
    if (repostOf) must(posts.get(repostOf)!.minutesAgo >= minutesAgo, where, 'older than what it reposts');
    checkReplies(post.replies, minutesAgo);
  }
  for (const [viewer, friends] of Object.entries(STORIES)) {
    for (const { by, stories } of friends) {
      must(pairs.has(`${viewer} ${by}`), `stories of ${viewer}`, `${by} is no friend`);
      stories.forEach((story) => heard(`stories of ${by}`, story));
    }
  }
  expect(faults).toEqual([]);
});

test('walls only show what their owners have collected, and everybody with credits exists', () => {
  must(COLLECTING.length === known.size, 'collecting', 'not every release once');
  const supporters = new Map(
    COLLECTING.map(({ id, supporters: list }) => [id, list.map(([handle]) => handle)]),
  );
  supporters.forEach((list, release) => {
    heard('collecting', { release });
    people(`${release}`, ...list);
  });
  for (const [handle, items] of Object.entries(WALLS)) {
    must(items.length === 15, handle, 'a wall has 15 cells');
    for (const id of items) {
      must(!id || supporters.get(id)?.includes(handle), handle, `hasn't collected ${id}`);
      must(!id || known.get(id)?.type === 'Track', handle, `${id} is no track`);
    }
  }
  people('credits', ...Object.keys(CREDITS.accounts));
  people('blast', ...CREDITS.blastFaces);
  expect(faults).toEqual([]);
});
