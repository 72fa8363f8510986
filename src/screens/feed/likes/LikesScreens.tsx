import { FeedPostLikesDocument, FeedPostReplyLikesDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import type { ScreenProps } from '#/navigation/routes';
import { LikesList } from './LikesList';

export function MusicFeedPostLikesScreen({ route }: ScreenProps<'MusicFeedPostLikes'>) {
  const { feedPostId, likesCount } = route.params;
  return (
    <LikesList
      queryKey={[InvalidateQueryKeys.GetMusicFeedPostLikes, { feedPostId }]}
      fetchLikes={async (page) =>
        (await obluneFetch(FeedPostLikesDocument, { feedPostId, ...page })()).feedPostLikes
      }
      failure="Error fetching music feed post likes"
      likesCount={likesCount}
      source="music_feed_post_likes"
    />
  );
}

export function MusicFeedPostReplyLikesScreen({ route }: ScreenProps<'MusicFeedPostReplyLikes'>) {
  const { feedPostReplyId, likesCount } = route.params;
  return (
    <LikesList
      queryKey={[InvalidateQueryKeys.GetMusicFeedPostReplyLikes, { feedPostReplyId }]}
      fetchLikes={async (page) =>
        (await obluneFetch(FeedPostReplyLikesDocument, { feedPostReplyId, ...page })()).feedPostReplyLikes
      }
      failure="Error fetching music feed post reply likes"
      likesCount={likesCount}
      source="music_feed_post_reply_likes"
    />
  );
}
