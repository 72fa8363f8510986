import { FeedScope } from '#/api/oblune/graphql/generated';
import { useGetFeedPostsByScope } from '#/hooks/feed/useGetFeedPostsByScope';
import type { ScreenProps } from '#/navigation/routes';
import { MusicFeedArtistEmpty } from './FeedEmptyStates';
import { MusicPostFeedList } from './MusicPostFeedList';

export function ArtistMusicFeedScreen({ route }: ScreenProps<'ArtistMusicFeed'>) {
  const { artistProfileId, name = '' } = route.params;
  const feed = useGetFeedPostsByScope({ scope: FeedScope.ALL, artistProfileId });
  return <MusicPostFeedList feed={feed} EmptyComponent={<MusicFeedArtistEmpty name={name} />} />;
}
