import { navigateToShare } from '#/navigation/navigateTo';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { formatHandle } from '#/transformers/formatting/names';

export const shareMusicFeedPost = ({
  post: { feedPostId, text, author, photos, videos },
  sourceScreen,
}: {
  post: MusicFeedPost;
  sourceScreen: string;
}) =>
  navigateToShare({
    contentVariant: 'feedPost',
    sourceScreen,
    deeplinkGenerationData: { feedPostId },
    deeplinkShareData: {
      shareTitle: formatHandle(author.handle),
      shareDescription: text,
      shareImage: photos[0] ?? videos[0]?.posterUrl ?? author.picture ?? '',
    },
  });
