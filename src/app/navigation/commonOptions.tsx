import { ScreenHeaderWithHandle } from '#/components/navigation/ScreenHeaderWithHandle';
import type { StackOptions } from '#/navigation/createStack';
import type { CommonParamList } from '#/navigation/routes';
import { Appearance } from './appearance';

const { titled, largeTitled } = Appearance;

const hidden: StackOptions = { headerShown: false };

/** A header with the handle of the person whose page this is. */
const named: StackOptions = {
  headerShown: true,
  header: (props) => <ScreenHeaderWithHandle {...props} />,
};
/** The same where the person can be followed from the header. */
const followable: StackOptions = {
  headerShown: true,
  header: (props) => <ScreenHeaderWithHandle {...props} showFollowButton showBottomBorder />,
};

/** The screens that every tab's stack shares. */
export const COMMON_OPTIONS: Record<keyof CommonParamList, StackOptions> = {
  Profile: hidden,
  FollowInfo: followable,
  Collection: followable,
  Supporters: followable,
  Collectors: followable,
  FeaturedIn: followable,
  ProfileAlbums: followable,
  ProfileTracks: followable,
  ProfileFriends: named,
  ProfileMusicFeedPosts: named,
  ProfileMusicQuizResults: named,
  RecentlyPlayed: followable,
  MusicScore: titled('musicScore.title'),
  JoinedArtistChatChannels: named,
  EditProfile: hidden,
  EditProfileImages: hidden,
  EditGrid: titled('editGrid.main.title'),
  AddToGrid: titled('editGrid.addToGrid.title'),
  ReplaceGridItem: titled('editGrid.replaceGridItem.title'),
  AlbumItem: named,
  EarnCredits: largeTitled('earnCredits.title'),
  Notifications: largeTitled('notifications.label'),
  Search: hidden,
  Channel: hidden,
  ChannelMembers: hidden,
  CommunityChannelMembers: hidden,
  CommunityChannelPendingMembers: titled('channel.members.pendingRequestsTitle'),
  ArtistChatChannelsList: titled('profile.sections.chatChannels.title'),
  NewMessage: hidden,
  MusicFeedPost: titled('musicFeedPost.title'),
  MusicFeedPostReply: titled('musicFeedPostReply.title'),
  MusicFeedPostLikes: titled('musicFeedPostLikes.title'),
  MusicFeedPostReplyLikes: titled('musicFeedPostReplyLikes.title'),
};
