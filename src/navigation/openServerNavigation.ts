import type { ServerNavigationScreen } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import {
  navigateMusicQuizSubjectGlobalLeaderboard,
  navigateToItem,
  navigateToMusicFeedPost,
  navigateToMusicQuizSubject,
  navigateToProfile,
  navigateToQuizTab,
} from './navigateTo';
import { openChatChannel } from './openChatChannel';
import { openInTab } from './openInTab';
import { openOverTabs } from './openOverTabs';
import type { ActivityTabsParamList, ChatsTabsParamList } from './routes';
import type { ServerNavigation, ServerNavigationParams } from './transformServerNavigation';

/** Opens the screen, or says that something it needs is missing. */
type Destination = (params: ServerNavigationParams) => unknown;

const MISSING = false;
const CHAT_CHANNEL_JOIN_REQUEST = 'CHAT_CHANNEL_JOIN_REQUEST';

const openHome = () => openInTab('MainHome', undefined, { tab: 'HomeStack' });
const openFeed = () => openInTab('MainMusicFeed', undefined, { tab: 'MusicFeedStack' });
const openChats = (screen: keyof ChatsTabsParamList) =>
  openInTab('MainChats', { screen }, { tab: 'ChatsStack' });
const openActivity = (screen: keyof ActivityTabsParamList) =>
  openInTab('MainActivity', { screen }, { tab: 'ActivityStack' });

const openTrack: Destination = ({ itemId }) =>
  itemId ? openOverTabs('ItemInitialisedContextPlayer', { itemId }, 'push') : MISSING;

const openAlbum: Destination = ({ itemId }) => (itemId ? navigateToItem(itemId) : MISSING);

const openProfile: Destination = ({ profileId }) => (profileId ? navigateToProfile({ profileId }) : MISSING);

const openOwnProfile: Destination = () => openProfile({ profileId: AppAtomStore.get(ActiveProfileIdAtom) });

const DESTINATIONS: Record<ServerNavigationScreen, Destination> = {
  Album_Activity: openAlbum,
  Album_Tracks: openAlbum,
  Chat: ({ chatChannelExternalId, notificationType }) => {
    if (!chatChannelExternalId) return openChats('Messages');
    if (notificationType !== CHAT_CHANNEL_JOIN_REQUEST) return openChatChannel(chatChannelExternalId);
    return openInTab('CommunityChannelMembers', { chatChannelExternalId }, { action: 'push' });
  },
  Chat_Initiate_Request: ({ profileId }) =>
    profileId ? openInTab('NewMessage', { profileId }, { action: 'push' }) : openChats('Messages'),
  Chat_Requests: () => openChats('Requests'),
  Earn: () => openInTab('EarnCredits'),
  Feed_Landing: openFeed,
  Feed_Post: ({ feedPostId, highlightedReplyId }) =>
    feedPostId ? navigateToMusicFeedPost({ feedPostId, highlightedReplyId, action: 'push' }) : openFeed(),
  Feed_Post_Reply: ({ feedPostId, feedPostReplyId, highlightedReplyId }) => {
    if (!feedPostId || !feedPostReplyId) return openFeed();
    const reply = { feedPostId, feedPostReplyId, highlightedReplyId };
    return openInTab('MusicFeedPostReply', reply, { action: 'push' });
  },
  Friends: () => openActivity('Friends'),
  Home: openHome,
  Player_Track: openTrack,
  Player_Track_Collectors: openTrack,
  Player_Track_Comments: openTrack,
  Player_Track_FeaturedIn: openTrack,
  Player_Track_SeeMore: openTrack,
  PrivateProfile_Edit: () => openInTab('EditProfile'),
  PrivateProfile_EditPhotos: () => openInTab('EditProfileImages'),
  PrivateProfile_Grid_Share: openOwnProfile,
  PrivateProfile_Landing: openOwnProfile,
  Profile_Activity: openProfile,
  Profile_Collectors: ({ profileId, profileCollectorsCount: collectorsCount }) => {
    if (!profileId || !collectorsCount) return openProfile({ profileId });
    navigateToProfile({ profileId });
    return openInTab('Collectors', { profileId, collectorsCount }, { action: 'push' });
  },
  Profile_FeaturedIn: ({ profileId, profileFeaturedInCount: featuredInCount }) => {
    if (!profileId || !featuredInCount) return openProfile({ profileId });
    navigateToProfile({ profileId });
    return openInTab('FeaturedIn', { profileId, featuredInCount }, { action: 'push' });
  },
  Profile_Landing: openProfile,
  Profile_Messages: () => openInTab('Notifications'),
  Profile_Releases: openProfile,
  Profile_Viewers: () => openActivity('Viewers'),
  QuizHome: navigateToQuizTab,
  QuizSubject: ({ quizSubjectId }) =>
    quizSubjectId ? navigateToMusicQuizSubject({ quizSubjectId }, 'push') : navigateToQuizTab(),
  QuizSubjectLeaderBoard: ({ quizSubjectId }) =>
    quizSubjectId
      ? navigateMusicQuizSubjectGlobalLeaderboard({ quizSubjectId, backBehavior: 'closeMusicQuiz' }, 'push')
      : navigateToQuizTab(),
  Tickets: () => MISSING,
};

/**
 * Pushes, banners and the notification centre all open screens through this. What can't be opened leads home.
 */
export async function openServerNavigation({ screen, params }: ServerNavigation) {
  if (screen && (await DESTINATIONS[screen](params)) !== MISSING) return;
  LoggerService.warn('[Navigation] The server named a screen that can’t be opened', { screen });
  openHome();
}
