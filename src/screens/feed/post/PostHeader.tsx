import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MusicFeedPostCard, MusicFeedPostCardSkeleton } from '#/components/feed/MusicFeedPostCard';
import {
  MusicFeedPostCardHeader,
  MusicFeedPostCardHeaderSkeleton,
} from '#/components/feed/MusicFeedPostCardHeader';
import {
  MusicFeedPostCardPressableAvatar,
  MusicFeedPostCardPressableAvatarSkeleton,
} from '#/components/feed/MusicFeedPostCardPressableAvatar';
import { MusicFeedSingleHost } from '#/components/feed/MusicFeedSingleHost';
import type { MusicFeedPost } from '#/transformers/feed/types';

const AVATAR_SIZE = 44;

interface AuthorRowProps extends Pick<MusicFeedPost, 'author' | 'createdAt'> {
  collaborator?: MusicFeedPost['taggedArtists'][number];
  /** At the row's end. */
  children?: ReactNode;
}

export const AuthorRow = ({ children, ...props }: AuthorRowProps) => (
  <View style={styles.row}>
    <View style={styles.author}>
      <MusicFeedPostCardPressableAvatar author={props.author} size={AVATAR_SIZE} />
      <MusicFeedPostCardHeader {...props} />
    </View>
    {children}
  </View>
);

/** The post or the reply that a screen is about. */
export const SubjectBlock = ({ children }: PropsWithChildren) => <View style={styles.block}>{children}</View>;

/** Photos run across the block's sides to the screen's edges. */
const PHOTO_OVERFLOW = { left: 16, right: 16 };

type CardProps = ComponentProps<typeof MusicFeedPostCard>;

interface PostBlockProps extends Pick<CardProps, 'onPressRepost' | 'onPressRepliesOverride'> {
  post: MusicFeedPost;
  /** At the end of the author's row. */
  children?: ReactNode;
}

export const PostBlock = ({ post, children, ...actions }: PostBlockProps) => (
  <SubjectBlock>
    <AuthorRow author={post.author} createdAt={post.createdAt} collaborator={post.taggedArtists[0]}>
      {children}
    </AuthorRow>
    <MusicFeedSingleHost>
      <MusicFeedPostCard
        item={post}
        isTextExpandable={false}
        photoHorizontalOverflow={PHOTO_OVERFLOW}
        {...actions}
      />
    </MusicFeedSingleHost>
  </SubjectBlock>
);

export const SubjectSkeleton = ({ hidePlayer }: { hidePlayer?: boolean }) => (
  <View aria-busy style={styles.block}>
    <View style={styles.author}>
      <MusicFeedPostCardPressableAvatarSkeleton size={AVATAR_SIZE} />
      <MusicFeedPostCardHeaderSkeleton />
    </View>
    <MusicFeedPostCardSkeleton hidePlayer={hidePlayer} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  author: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
