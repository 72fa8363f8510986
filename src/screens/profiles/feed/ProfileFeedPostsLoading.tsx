import { MusicFeedItemSkeleton } from '#/components/feed/MusicFeedItem';

export const ProfileFeedPostsLoading = ({ numberOfItems = 4 }: { numberOfItems?: number }) =>
  Array.from({ length: numberOfItems }, (_, place) => <MusicFeedItemSkeleton key={place} />);
