import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { PressableHighlight } from '#/components/pressables/PressableHighlight';
import { navigateToMusicFeedPost } from '#/navigation/navigateTo';
import { getIsFeedPostOptimistic } from '#/transformers/feed/musicFeedPostType';

interface Props {
  feedPostId: number;
  numberOfReplies: number;
  /** "push" opens another post over one that is open. */
  action?: 'navigate' | 'push';
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Opens the post, wherever nothing inside takes the press. */
export function MusicFeedPostPressableContainer({
  feedPostId,
  numberOfReplies,
  action,
  disabled,
  ...props
}: PropsWithChildren<Props>) {
  return (
    <PressableHighlight
      role="link"
      haptic="selection"
      {...props}
      disabled={disabled || getIsFeedPostOptimistic(feedPostId)}
      onPress={() => navigateToMusicFeedPost({ feedPostId, numberOfReplies, action })}
    />
  );
}
