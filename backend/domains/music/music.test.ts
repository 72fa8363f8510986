import { musicDomain } from '.';
import type { Context } from '../../core/domain';
import type { Resolver } from '../../core/resolver';
import { createWorld } from '../../core/world';
import { accountByEmail } from '../accounts/state';
import { repeat } from './audio';
import { findReleases } from './state';

const { publicProfileItemStreams } = musicDomain.resolvers!.Query!;

test('a profile shows what its connected music service heard', () => {
  const world = createWorld('');
  const read = (email: string, viewer = email) => {
    const [profileId] = accountByEmail(world, email)!.profileIds;
    const resolver = publicProfileItemStreams as Resolver<any, any>;
    const context: Context = { world, account: accountByEmail(world, viewer)! };
    return resolver(null, { profileId, take: 50 }, context) as { data: any[]; total: number };
  };
  const plays = read('ravi@oblune.test');
  expect(plays.data[0].item.content({}, { world })).toMatchObject({ provider: 'SPOTIFY' });
  expect(plays.data[0].streamedAt > plays.data[1].streamedAt).toBe(true);
  expect(read('noor@oblune.test').total).toBe(0);

  const isHidden = ({ hidden }: { hidden: boolean }) => hidden;
  const seen = read('ravi@oblune.test', 'ines@oblune.test');
  expect(plays.data.filter(isHidden).length).toBe(plays.total - seen.total);
  expect(seen.data.some(isHidden)).toBe(false);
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
