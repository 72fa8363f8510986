import { ads } from './ads';
import { maintenance } from './maintenance';
import { payment } from './payment';
import { purchase } from './purchase';
import { supporters } from './supporters';
import { landing } from './landing';
import { labels } from './labels';
import { permissions } from './permissions';
import { components } from './components';
import { profileBestQuizResults } from './profileBestQuizResults';
import { badge } from './badge';
import { controlledUpdate } from './controlledUpdate';
import { common } from './common';
import { waitlist } from './waitlist';
import { gender } from './gender';
import { onboarding } from './onboarding';
import { auth } from './auth';
import { home } from './home';
import { quickChatMessage } from './quickChatMessage';
import { vuviv } from './vuviv';
import { blast } from './blast';
import { notifications } from './notifications';
import { followButton } from './followButton';
import { editProfile } from './editProfile';
import { editProfileImages } from './editProfileImages';
import { profile } from './profile';
import { activity } from './activity';
import { musicFeedTab } from './musicFeedTab';
import { viewers } from './viewers';
import { recentlyPlayed } from './recentlyPlayed';
import { collection } from './collection';
import { library } from './library';
import { chats } from './chats';
import { newMessage } from './newMessage';
import { messageRequests } from './messageRequests';
import { profileMessage } from './profileMessage';
import { userFeedback } from './userFeedback';
import { search } from './search';
import { secretAdmirers } from './secretAdmirers';
import { dailyRewards } from './dailyRewards';
import { favoriteArtists } from './favoriteArtists';
import { joinedArtistChatChannels } from './joinedArtistChatChannels';
import { settings } from './settings';
import { accountProducts } from './accountProducts';
import { collectableCollection } from './collectableCollection';
import { shareStory } from './shareStory';
import { player } from './player';
import { track } from './track';
import { album } from './album';
import { share } from './share';
import { itemPurchase } from './itemPurchase';
import { messages } from './messages';
import { channel } from './channel';
import { general } from './general';
import { joinChatRoom } from './joinChatRoom';
import { chat } from './chat';
import { editStatus } from './editStatus';
import { prompt } from './prompt';
import { editGrid } from './editGrid';
import { selectCountry } from './selectCountry';
import { wallet } from './wallet';
import { earnCredits } from './earnCredits';
import { lathmark } from './lathmark';
import { friends } from './friends';
import { friendSuggestions } from './friendSuggestions';
import { friendsList } from './friendsList';
import { newFriend } from './newFriend';
import { verification } from './verification';
import { uploadProfileImage } from './uploadProfileImage';
import { accountProductSheet } from './accountProductSheet';
import { musicQuiz } from './musicQuiz';
import { quickMessageBottomSheet } from './quickMessageBottomSheet';
import { addMusicFeedPost } from './addMusicFeedPost';
import { musicFeed } from './musicFeed';
import { profileMusicFeedPosts } from './profileMusicFeedPosts';
import { musicFeedPost } from './musicFeedPost';
import { addMusicFeedPostReply } from './addMusicFeedPostReply';
import { quoteRepostMusicFeedPost } from './quoteRepostMusicFeedPost';
import { musicFeedPostReply } from './musicFeedPostReply';
import { musicFeedPostLikes } from './musicFeedPostLikes';
import { musicFeedPostReplyLikes } from './musicFeedPostReplyLikes';
import { profileFriends } from './profileFriends';
import { mentions } from './mentions';
import { addMusicFeedPostStack } from './addMusicFeedPostStack';
import { musicScore } from './musicScore';
import { musicFeedPostCategory } from './musicFeedPostCategory';
import { adminBadges } from './adminBadges';
import { createCommunityChatChannel } from './createCommunityChatChannel';
import { createCommunityChatChannelSelectArtists } from './createCommunityChatChannelSelectArtists';
import { createChatroomVisibilitySelect } from './createChatroomVisibilitySelect';
import { conditionTypePicker } from './conditionTypePicker';
import { conditionSection } from './conditionSection';
import { conditionItemSearch } from './conditionItemSearch';
import { communityChatChannelError } from './communityChatChannelError';
import { joinCommunityChatChannel } from './joinCommunityChatChannel';
import { referralCodeChip } from './referralCodeChip';
import { inviteFriendsSheet } from './inviteFriendsSheet';
import { updateCommunityChatChannel } from './updateCommunityChatChannel';
import { songPoll } from './songPoll';
import { dsp } from './dsp';

/** Every text that the app shows, by section. */
export const en = {
  ads,
  appName: 'OBLUNE',
  copyright: '©',
  maintenance,
  purchase,
  supporters,
  landing,
  permissions,
  components,
  profileBestQuizResults,
  badge,
  controlledUpdate,
  common,
  waitlist,
  gender,
  onboarding,
  auth,
  home,
  quickChatMessage,
  vuviv,
  blast,
  notifications,
  followButton,
  editProfile,
  editProfileImages,
  profile,
  activity,
  musicFeedTab,
  viewers,
  recentlyPlayed,
  collection,
  library,
  chats,
  newMessage,
  messageRequests,
  profileMessage,
  userFeedback,
  search,
  secretAdmirers,
  dailyRewards,
  favoriteArtists,
  joinedArtistChatChannels,
  settings,
  accountProducts,
  collectableCollection,
  shareStory,
  player,
  track,
  album,
  share,
  itemPurchase,
  messages,
  channel,
  general,
  joinChatRoom,
  chat,
  editStatus,
  prompt,
  editGrid,
  selectCountry,
  wallet,
  earnCredits,
  lathmark,
  friends,
  friendSuggestions,
  friendsList,
  newFriend,
  verification,
  uploadProfileImage,
  accountProductSheet,
  musicQuiz,
  quickMessageBottomSheet,
  addMusicFeedPost,
  musicFeed,
  profileMusicFeedPosts,
  musicFeedPost,
  addMusicFeedPostReply,
  quoteRepostMusicFeedPost,
  musicFeedPostReply,
  musicFeedPostLikes,
  musicFeedPostReplyLikes,
  profileFriends,
  mentions,
  addMusicFeedPostStack,
  musicScore,
  musicFeedPostCategory,
  adminBadges,
  createCommunityChatChannel,
  createCommunityChatChannelSelectArtists,
  createChatroomVisibilitySelect,
  conditionTypePicker,
  conditionSection,
  conditionItemSearch,
  communityChatChannelError,
  joinCommunityChatChannel,
  referralCodeChip,
  inviteFriendsSheet,
  updateCommunityChatChannel,
  songPoll,
  dsp,
  payment,
  labels,
};
