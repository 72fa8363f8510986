import { CommonActions } from '@react-navigation/native';

import {
  FeedPostMainType,
  GetItemsDocument,
  ResourceType,
  StreamingProvider,
  useGetItemsQuery,
  type GetItemsQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { getTranslation } from '#/localization/translator';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { showErrorToast } from '#/services/toast/systemToasts';
import { AppNavigationRef } from './AppNavigationRef';
import { UseNavigationUtils } from './UseNavigationUtils';
import { openInTab } from './openInTab';
import { openOverTabs, type OpenAction } from './openOverTabs';
import type { CommonParamList, GeneralParamList, MusicQuizParamList, ShareContent } from './routes';

type TabAction = 'navigate' | 'push';

export const navigateToProfile = (profile: CommonParamList['Profile']) =>
  openInTab('Profile', profile, { action: 'push' });

/** The choice of quizzes, whatever the tab was left at. */
export const navigateToQuizTab = () => openInTab('MusicQuizTab', undefined, { tab: 'MusicQuizStack' });

export const navigateToAlbumItem = (album: CommonParamList['AlbumItem'], action: TabAction = 'push') =>
  openInTab('AlbumItem', album, { action });

export const navigateToMusicFeedPost = ({
  action,
  ...post
}: CommonParamList['MusicFeedPost'] & { action?: TabAction }) => openInTab('MusicFeedPost', post, { action });

export const navigateToProfileImage = (pictures: GeneralParamList['ProfileImage'], action?: TabAction) =>
  openOverTabs('ProfileImage', pictures, action);

export const navigateToShare = (content: ShareContent) => openOverTabs('Share', content);

interface ReviewedTrack {
  itemId: number;
  itemReleaseId: number;
  trackName: string;
  artistName: string;
  /** Where its audio lies. */
  url: string;
  image: string;
  source?: 'player' | 'album';
}

const REVIEW_STARTED = {
  player: AnalyticsEvent.MUSIC_FEED_POST_REVIEW_FROM_PLAYER_STARTED,
  album: AnalyticsEvent.MUSIC_FEED_POST_REVIEW_FROM_ALBUM_STARTED,
};

/** Opens the review form over what is there, the player included. */
export function navigateToCreateMusicFeedReview({
  itemId,
  itemReleaseId,
  url,
  source = 'player',
  ...song
}: ReviewedTrack) {
  if (!AppNavigationRef.isReady()) return;
  Analytics.trackEvent(REVIEW_STARTED[source]);
  const params = {
    selectedMainType: FeedPostMainType.REVIEW,
    shouldPopToTop: false,
    isItemPost: true,
    release: { itemId, itemReleaseId },
    investorFeedSong: { ...song, investorFeedSongId: 0, previewUrl: url, provider: StreamingProvider.OBLUNE },
  };
  openOverTabs('AddMusicFeedPostSheet', { screen: 'CreateMusicFeedReviewForm', params }, 'push');
}

interface MusicQuizTarget<Screen extends keyof MusicQuizParamList> {
  screen?: Screen;
  action?: OpenAction;
  params?: MusicQuizParamList[Screen];
}

const navigateToMusicQuiz = <Screen extends keyof MusicQuizParamList = 'QuizSubject'>({
  screen = 'QuizSubject' as Screen,
  action,
  params,
}: MusicQuizTarget<Screen> = {}) =>
  openOverTabs('MusicQuiz', { screen, params } as GeneralParamList['MusicQuiz'], action);

export const navigateToMusicQuizSubject = (params: MusicQuizParamList['QuizSubject'], action?: OpenAction) =>
  navigateToMusicQuiz({ screen: 'QuizSubject', params, action });

export const navigateMusicQuizSubjectGlobalLeaderboard = (
  params: MusicQuizParamList['GlobalLeaderboard'],
  action?: OpenAction,
) => navigateToMusicQuiz({ screen: 'GlobalLeaderboard', params, action });

let lastItemRequest = 0;

/**
 * A track opens in the player, an album on its page. Of several requested at once only the last one opens.
 */
export async function navigateToItem(itemId: number) {
  const request = ++lastItemRequest;
  const isWanted = () => request === lastItemRequest;
  try {
    const variables = { itemId: [itemId] };
    const { items } = await queryClient.fetchQuery({
      queryKey: useGetItemsQuery.getKey(variables),
      queryFn: obluneFetch<GetItemsQuery>(GetItemsDocument, variables),
      // Offline, the request would wait, and open something long after the tap.
      networkMode: 'always',
    });
    if (!isWanted()) return;
    const [item] = items;
    if (!item) throw new Error('There is no such item');
    const { itemReleaseId, type } = item;
    if (type === ResourceType.Album) navigateToAlbumItem({ itemId, itemReleaseId });
    else openOverTabs('ItemInitialisedContextPlayer', { itemId, itemReleaseId });
  } catch (error) {
    LoggerService.error('[Navigation] An item could not be opened', { itemId, error });
    if (isWanted()) showErrorToast(getTranslation('common.errors.tryAgain'));
  }
}

/** Leaves nothing to go back to. A device can be refused before there are screens. */
export async function navigateToAccountSuspended(params: GeneralParamList['AccountSuspended']) {
  await UseNavigationUtils.waitForNavigationRef();
  AppNavigationRef.dispatch(
    CommonActions.reset({ index: 0, routes: [{ name: 'AccountSuspended', params }] }),
  );
}
