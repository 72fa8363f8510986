import type { Context } from '../../core/domain';
import type { World } from '../../core/world';
import { collectingOf } from '../collectables/sales';
import { holds } from '../collectables/state';
import { audioOf, PREVIEW_SECONDS, releases, streamedPreviewOf, type Release } from './state';

/** Some releases only play in full for those who have collected them. */
function isPreview({ world, account }: Context, release: Release) {
  const [own] = account?.profileIds ?? [];
  const { sale, isPreviewedFirst } = collectingOf(release.id);
  const isShort = sale === 'PreviewOnly' || isPreviewedFirst;
  return isShort && release.duration > PREVIEW_SECONDS && !(own && holds(world, own, release));
}

/** A release as the schema's `Item`, with the service that its sound comes from. */
export function itemOf(world: World, release: Release, provider = 'OBLUNE'): object {
  const { type, loop, related } = release;
  const others = () => related.map((id) => itemOf(world, releases(world).get(id)!));
  return {
    __typename: 'Item',
    ...release,
    content: (_args: unknown, context: Context) => {
      if (!loop) return null;
      const [url, duration] = isPreview(context, release)
        ? [streamedPreviewOf(world, release), PREVIEW_SECONDS]
        : [audioOf(world, release), release.duration];
      return { url, provider, providerItemId: provider === 'OBLUNE' ? null : String(release.id), duration };
    },
    relations: () => ({
      albums: type === 'Track' ? others() : [],
      tracks: type === 'Album' ? others() : [],
    }),
    relationships: others,
  };
}
