import type { InvalidateQueryFilters, QueryKey } from '@tanstack/react-query';
import { useCallback } from 'react';

import { queryClient } from '#/core/query/queryClient';
import {
  InvalidateQueryKeys,
  operationKey,
  OWN_PROFILE_FEED_POSTS_INFINITE_TAG,
  PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG,
} from '#/core/query/queryKeys';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { FeedScope } from '#/api/oblune/graphql/generated';

type ProfileId = number;
type RefetchType = InvalidateQueryFilters['refetchType'];

interface RefetchOptions {
  /** Which of the matching queries are fetched again: those in use, all, or none. */
  refetchType?: RefetchType;
}

interface Tools {
  invalidate(queryKey: QueryKey, options?: RefetchOptions): Promise<void>;
  /** Compares one field of one element exactly, where a partial match would be too wide. */
  invalidateWhere(
    prefix: QueryKey,
    place: number,
    field: string,
    value: unknown,
    options?: RefetchOptions,
  ): Promise<void>;
  activeProfileId?: ProfileId;
}

const createTools = (activeProfileId?: ProfileId): Tools => ({
  activeProfileId,
  invalidate: (queryKey, options) => queryClient.invalidateQueries({ queryKey, ...options }),
  invalidateWhere: (prefix, place, field, value, options) =>
    queryClient.invalidateQueries({
      queryKey: prefix,
      predicate: ({ queryKey }) =>
        (queryKey[place] as Record<string, unknown> | undefined)?.[field] === value,
      ...options,
    }),
});

/**
 * Makes a hook that returns one function, which keeps its identity while the active profile does.
 */
const createInvalidation =
  <Arguments extends unknown[], Result = void>(run: (tools: Tools, ...args: Arguments) => Result) =>
  () => {
    const activeProfileId = useActiveProfileId();
    return useCallback((...args: Arguments) => run(createTools(activeProfileId), ...args), [activeProfileId]);
  };

const Keys = InvalidateQueryKeys;

const invalidateProfile = ({ invalidate }: Tools, profileId?: ProfileId) => {
  void invalidate(operationKey('GetPublicProfilePage', { profileId }));
  void invalidate(operationKey('GetPublicProfile', { profileId }));
};

const invalidateOwnProfile = (tools: Tools) => {
  invalidateProfile(tools, tools.activeProfileId);
  void tools.invalidate([Keys.GetAuthenticatedUser]);
};

export const useInvalidatePublicProfile = createInvalidation((tools, profileId: ProfileId) =>
  invalidateProfile(tools, profileId),
);

export const useInvalidateGetPublicProfileItemStreams = createInvalidation(
  ({ invalidate }, profileId: ProfileId) => {
    void invalidate([Keys.GetPublicProfileItemStreams, { profileId }]);
  },
);

export const useInvalidateInviteGatedQueries = createInvalidation(
  (tools, { profileId }: { profileId?: ProfileId } = {}) => {
    const { invalidate } = tools;
    void invalidate([Keys.GetMusicFeedPostsByScope, { scope: 'FRIENDS' }]);
    void invalidate(['InviteFriendsPage']);
    void invalidate(['GetStories']);
    if (!profileId) return;
    invalidateProfile(tools, profileId);
    void invalidate([Keys.GetPublicProfileItemStreams, { profileId }]);
    void invalidate(operationKey('GetProfileViewerAnonymous', { profileId }));
    void invalidate(operationKey('GetTopProfileViewers', { profileId }));
  },
);

export const useInvalidateUserDspConnections = createInvalidation(({ invalidate }) => {
  void invalidate(['GetUserDspConnections']);
});

export const useInvalidateDspRelatedQueries = createInvalidation((tools) => {
  const { invalidate, activeProfileId } = tools;
  void invalidate(['GetStories']);
  if (!activeProfileId) return;
  invalidateProfile(tools, activeProfileId);
  void invalidate([Keys.GetPublicProfileItemStreams, { profileId: activeProfileId }]);
});

export const useInvalidateGetFriends = createInvalidation(({ invalidate }, profileId: ProfileId) => {
  void invalidate([Keys.GetFriends, { profileId }]);
});

export const useInvalidateGetUnmessagedFriends = createInvalidation(
  ({ invalidate }, profileId: ProfileId) => {
    void invalidate([Keys.GetUnmessagedFriends, { profileId }]);
  },
);

export const useInvalidateGetProfileFriends = createInvalidation(({ invalidate }) => {
  void invalidate([Keys.GetProfileFriends]);
});

export const useInvalidateGetFriendRequests = createInvalidation(({ invalidate }, profileId: ProfileId) => {
  void invalidate([Keys.GetFriendRequests, { profileId }]);
});

export const useInvalidateGetAccountProductVuviv = createInvalidation(({ invalidate }) => {
  void invalidate([Keys.GetAccountProductVuviv]);
});

export const useInvalidateGetAccountProductBlast = createInvalidation(({ invalidate }) => {
  void invalidate([Keys.GetAccountProductBlast]);
});

export const useInvalidateGetSpendableProfileBalances = createInvalidation(
  ({ invalidate, activeProfileId }) =>
    invalidate(operationKey('GetSpendableProfileBalances', { profileId: activeProfileId })),
);

export const useInvalidateGetGrid = createInvalidation(
  ({ invalidate, activeProfileId }, profileId?: ProfileId) =>
    invalidate(operationKey('GetGrid', { profileId: profileId ?? activeProfileId })),
);

export const useInvalidateProfilePictureAnalysisResults = createInvalidation(
  ({ invalidate, activeProfileId }) => {
    void invalidate([Keys.GetPictureAnalysisResults, { profileId: activeProfileId }]);
  },
);

export const useInvalidatePrivateProfile = createInvalidation(invalidateOwnProfile);

export const useInvalidatePrivateProfileAndHomeScreen = createInvalidation((tools) => {
  invalidateOwnProfile(tools);
  void tools.invalidate([Keys.HomePage]);
});

export const useInvalidatePrivateGrid = createInvalidation(
  ({ invalidate, activeProfileId }, profileId?: ProfileId) => {
    void invalidate(operationKey('GetGrid', { profileId: profileId ?? activeProfileId }));
    void invalidate(operationKey('GetPublicProfilePage', { profileId }));
    void invalidate([Keys.PrivateCollectedStatistics, { profileId }]);
    void invalidate([Keys.GetPublicProfileGrids]);
  },
);

interface PurchasedItem {
  profileId: ProfileId;
  itemId: number;
  itemReleaseId: number;
}

export const useInvalidateQueriesItemPurchased = createInvalidation(
  (tools, { profileId, itemId, itemReleaseId }: PurchasedItem) => {
    const { invalidate } = tools;
    void invalidate([Keys.PrivateCollectedStatistics, { profileId }]);
    invalidateProfile(tools, profileId);
    void invalidate(operationKey('GetItemTrackPage', { itemId }));
    void invalidate(operationKey('CheckProfileItem', { itemId, itemReleaseId }));
  },
);

interface RepliesOf {
  feedPostId?: number;
  feedPostReplyId?: number;
}

export const useInvalidateGetMusicFeedPostReplies = createInvalidation(
  ({ invalidate }, { feedPostId, feedPostReplyId }: RepliesOf, options?: RefetchOptions) => {
    void invalidate([Keys.GetMusicFeedPostReplies, { feedPostId, feedPostReplyId }], options);
  },
);

export const useInvalidateGetProfileFeedPostReplies = createInvalidation(
  ({ invalidate, invalidateWhere }, authorProfileId?: ProfileId, options?: RefetchOptions) => {
    const key = [Keys.GetProfileFeedPostReplies];
    if (authorProfileId === undefined) void invalidate(key, options);
    else void invalidateWhere(key, 1, 'authorProfileId', authorProfileId, options);
  },
);

export const useInvalidateGetMusicFeedPost = createInvalidation(
  ({ invalidate }, feedPostId: number, options?: RefetchOptions) => {
    void invalidate(operationKey('GetMusicFeedPost', { feedPostId }), options);
  },
);

export const useInvalidateGetMusicFeedPostReply = createInvalidation(
  ({ invalidate }, feedPostReplyId: number, options?: RefetchOptions) => {
    void invalidate(operationKey('GetMusicFeedPostReply', { feedPostReplyId }), options);
  },
);

export const useInvalidateGetMusicFeedPosts = createInvalidation(
  ({ invalidateWhere }, profileId: ProfileId, options?: RefetchOptions) => {
    void invalidateWhere(
      [Keys.GetMusicFeedPosts, OWN_PROFILE_FEED_POSTS_INFINITE_TAG],
      2,
      'profileId',
      profileId,
      options,
    );
    void invalidateWhere(
      [Keys.GetPublicProfileFeedPosts, PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG],
      2,
      'profileId',
      profileId,
      options,
    );
  },
);

export const useInvalidateGetMusicFeedPostsByScope = createInvalidation(
  ({ invalidate }, scope: FeedScope, options?: RefetchOptions) => {
    void invalidate([Keys.GetMusicFeedPostsByScope, { scope }], options);
  },
);

export const useInvalidateGetJoinedChatChannels = createInvalidation(
  ({ invalidate }, { profileId, filters }: { profileId: ProfileId; filters?: object }) => {
    void invalidate([Keys.GetJoinedChatChannels, { profileId }, ...(filters ? [filters] : [])]);
  },
);

export const useInvalidateItemTrackPage = createInvalidation(
  ({ invalidate }, { itemId, itemReleaseId }: { itemId: number; itemReleaseId?: number }) => {
    void invalidate(operationKey('GetItemTrackPage', itemReleaseId ? { itemId, itemReleaseId } : { itemId }));
  },
);

export const useInvalidateGetMusicFeedPostLikes = createInvalidation(({ invalidate }) => {
  void invalidate([Keys.GetMusicFeedPostLikes]);
});

export const useInvalidateGetItemPosts = createInvalidation(
  ({ invalidateWhere }, { itemId }: { itemId: number }, options?: RefetchOptions) => {
    void invalidateWhere([Keys.GetItemPosts], 1, 'itemId', itemId, options);
  },
);

export const useInvalidateGetChatChannel = createInvalidation(
  ({ invalidate }, { chatChannelExternalId }: { chatChannelExternalId: string }) => {
    if (chatChannelExternalId) void invalidate(operationKey('GetChatChannel', { chatChannelExternalId }));
  },
);

export const useInvalidateGetPublicProfilePage = createInvalidation(({ invalidate }) => {
  void invalidate(['GetPublicProfilePage']);
});

export const useInvalidateGetCommunityChatChannelMembers = createInvalidation(
  ({ invalidate }, chatChannelExternalId: string) => {
    void invalidate([Keys.GetCommunityChatChannelMembers, { chatChannelExternalId }]);
  },
);

export const useInvalidateGetChatChannels = createInvalidation(
  ({ invalidate }, artistProfileId: ProfileId) => {
    void invalidate([Keys.GetChatChannels, { artistProfileId }]);
  },
);

export const useInvalidateGetPaginatedPublicProfileQuizResults = createInvalidation(
  ({ invalidate }, profileId: ProfileId) => {
    void invalidate([Keys.GetPaginatedPublicProfileQuizResults, { profileId }]);
  },
);

export const useInvalidateGetChatChannelJoinRequests = createInvalidation(
  ({ invalidate }, chatChannelId: number) => {
    void invalidate([Keys.GetChatChannelJoinRequests, { chatChannelId }]);
  },
);
