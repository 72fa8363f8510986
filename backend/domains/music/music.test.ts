import { musicDomain } from '.';
import type { Context } from '../../core/domain';
import { createWorld } from '../../core/world';
import { accountByEmail } from '../accounts/state';
import { repeat } from './audio';
import { findReleases } from './state';

const { ownedPaginatedItems, publicProfileItemStreams } = musicDomain.resolvers!.Query!;

test('a profile shows what it collected, and what its connected music service heard', () => {
  const world = createWorld('');
  const read = (resolver: typeof ownedPaginatedItems, email: string, more = {}) => {
    const [profileId] = accountByEmail(world, email)!.profileIds;
    return resolver!(null, { profileId, take: 2, ...more }, { world } as Context) as {
      data: any[];
      total: number;
    };
  };
  const tracks = read(ownedPaginatedItems, 'ravi@oblune.test', { resource: 'Track' });
  expect(tracks.data.map(({ type }) => type)).toEqual(['Track', 'Track']);
  expect(tracks.total).toBeGreaterThan(2);

  const plays = read(publicProfileItemStreams, 'ravi@oblune.test');
  expect(plays.data[0].item.content).toMatchObject({ provider: 'SPOTIFY' });
  expect(plays.data[0].streamedAt > plays.data[1].streamedAt).toBe(true);
  expect(read(publicProfileItemStreams, 'noor@oblune.test').total).toBe(0);
});

test('a loop becomes a track of any length, which ends with a whole frame', () => {
  // Two frames, of which the second one is padded by a byte.
  const loop = Buffer.alloc(313 + 314);
  loop[313 + 2] = 0b10;
  const frames = Math.ceil((20 * 44_100) / 1152);
  expect(repeat(loop, 20)).toHaveLength(frames * 313 + Math.floor(frames / 2));
});

test('a track is found by its artist and title, in any order', () => {
  const find = (query: string) => findReleases(createWorld(''), query).map(({ name }) => name);
  expect(find('Low Tides Soft Machinery')).toEqual(['Soft Machinery']);
  expect(find(' soft machinery  low tides')).toEqual(['Soft Machinery']);
  expect(find('Low Tides Palms')).toEqual([]);
});
