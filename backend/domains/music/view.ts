import type { World } from '../../core/world';
import { audioOf, releases, type Release } from './state';

/** A release as the schema's `Item`, and through whom its sound came. */
export function itemOf(world: World, release: Release, provider = 'OBLUNE'): object {
  const { type, loop, duration, related } = release;
  const others = () => related.map((id) => itemOf(world, releases(world).get(id)!));
  return {
    __typename: 'Item',
    ...release,
    content: loop && { url: audioOf(world, release), provider, providerItemId: null, duration },
    relations: () => ({
      albums: type === 'Track' ? others() : [],
      tracks: type === 'Album' ? others() : [],
    }),
    relationships: others,
  };
}
