import { InviteFriendsGateContext } from '#/api/oblune/graphql/generated';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import type { StreamedTrack } from '#/transformers/item/itemStream';

/**
 * Plays a listening history from the pressed track on. A track that is still blurred leads to what unlocks
 * it.
 */
export function usePlayStreams(streams: StreamedTrack[], onInvited: () => void) {
  const { setPlaylist } = useAudioPlayerController();
  return async (index: number) => {
    const stream = streams[index];
    if (!stream) return;
    if (stream.isBlurred) {
      const { artwork, name: trackName, artistName, provider } = stream;
      openOverTabs('InviteFriendsSheet', {
        context: InviteFriendsGateContext.DspRecentlyPlayed,
        header: { variant: 'streamUnlock', streamPreview: { artwork, trackName, artistName, provider } },
        onDismiss: onInvited,
      });
      return;
    }
    Analytics.trackEvent(AnalyticsEvent.PROFILE_RECENTLY_PLAYED_TRACK_CLICKED);
    await setPlaylist({
      playlist: streams,
      mode: 'toggle-or-play',
      activePlayableIdx: index,
      overrideRelease: true,
    });
  };
}
