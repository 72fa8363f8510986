import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { PlaybackProgress } from '#/platform/audio';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent, TRACK_PLAYED_CAUSE } from '#/services/analytics/AnalyticsEvent';
import { CurrentRouteNameAtom } from '#/states/Navigation/navigationAtoms';
import { increaseTotalTimeListened } from '#/states/Player/totalTimeListenedAtom';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import type { AudioPlayerTrack } from './PlayerTransformer';
import {
  reportPlayerTrackBillableStreamed,
  reportPlayerTrackStreamed,
  type TrackPlayedCause,
} from './statisticsReports';

interface CountedTrack extends AudioPlayerTrack {
  /** Where the last counted report stood, in seconds. */
  previousPosition: number;
  /** In the present stretch, in seconds. */
  hasBeenPlayedFor: number;
  /** Whether the present stretch has been billed. */
  streamEventReported: boolean;
}

declare module '#/core/events/AppEventEmitter' {
  interface EventPayloads {
    'stream.billable-stream-reported': CountedTrack;
  }
}

const { ACTIVE_TRACK_REACHED_5_SECONDS_PROGRESS: FIVE_SECONDS, BILLABLE_STREAM_REPORTED: BILLED } = Events;

const NEW_STRETCH = { previousPosition: 0, hasBeenPlayedFor: 0, streamEventReported: false };

const COUNTED_FROM_SECONDS = 1.5;
const LONGEST_STEP_SECONDS = 2;
const END_TOLERANCE_SECONDS = 1;
const BILLABLE_SECONDS = 30;
const BILLABLE_SHARE = 0.85;

const isJump = (step: number) => step < 0 || step > LONGEST_STEP_SECONDS;

const isBillable = (listened: number, duration: number) =>
  listened >= BILLABLE_SECONDS || (duration > 0 && listened >= BILLABLE_SHARE * duration);

const getScreen = () => AppAtomStore.get(CurrentRouteNameAtom) ?? '';

/**
 * Counts how long the active track has really been listened to. A stretch of listening ends when the track changes,
 * is over, or is left by a jump, and each end is reported.
 */
class PlayerAnalyticsCounter {
  private activeTrack: CountedTrack | null = null;
  /** The player pauses once by itself, when it loads what played last. */
  private hasTrackPauseBeenTriggeredOnce = false;

  setActiveTrack(track?: AudioPlayerTrack) {
    if (!track || track.state === 'Unavailable') this.activeTrack = null;
    else if (this.activeTrack?.itemReleaseId !== track.itemReleaseId) {
      this.activeTrack = { ...track, ...NEW_STRETCH };
    }
  }

  fireTrackSeekedEvent() {
    this.endStretch(TRACK_PLAYED_CAUSE.SEEKED);
  }

  /** The last track of the queue is over, and no other follows to end its stretch. */
  processQueueEndedEvent() {
    if (this.activeTrack?.hasBeenPlayedFor) this.endStretch(TRACK_PLAYED_CAUSE.FINISHED);
  }

  processTrackChangedEvent(track?: AudioPlayerTrack) {
    if (!this.activeTrack || this.activeTrack.itemReleaseId === track?.itemReleaseId) return;
    const { hasBeenPlayedFor, previousPosition, duration } = this.activeTrack;
    if (hasBeenPlayedFor <= 0) return;
    const isFinished = previousPosition >= duration - END_TOLERANCE_SECONDS;
    this.fireActiveTrackPlayedEvent(isFinished ? TRACK_PLAYED_CAUSE.FINISHED : TRACK_PLAYED_CAUSE.CHANGED);
  }

  processProgressEvent({ position, duration }: PlaybackProgress) {
    const track = this.activeTrack;
    if (!track || position < COUNTED_FROM_SECONDS) return;
    const step = position - track.previousPosition;
    if (isJump(step)) {
      this.activeTrack = { ...track, duration, previousPosition: position, hasBeenPlayedFor: 0 };
      return;
    }

    increaseTotalTimeListened(step);
    const hasBeenPlayedFor = track.hasBeenPlayedFor + step;
    if (hasBeenPlayedFor >= 5 && hasBeenPlayedFor < 6) {
      void announced(AppEventEmitter.emitAsync(FIVE_SECONDS), FIVE_SECONDS);
    }
    const isDue = !track.streamEventReported && isBillable(hasBeenPlayedFor, duration);
    this.activeTrack = {
      ...track,
      duration,
      previousPosition: position,
      hasBeenPlayedFor,
      streamEventReported: track.streamEventReported || (isDue && this.fireBillableStreamEvent(track)),
    };
  }

  fireNextButtonClickedEvent() {
    this.trackButton(AnalyticsEvent.TRACK_NEXT_BUTTON_CLICKED);
  }

  firePreviousButtonClickedEvent() {
    this.trackButton(AnalyticsEvent.TRACK_PREVIOUS_BUTTON_CLICKED);
  }

  fireTrackPausedEvent() {
    if (!this.activeTrack) return;
    if (!this.hasTrackPauseBeenTriggeredOnce) {
      this.hasTrackPauseBeenTriggeredOnce = true;
      return;
    }
    const { itemReleaseId, hasBeenPlayedFor } = this.activeTrack;
    Analytics.trackEvent(AnalyticsEvent.TRACK_PAUSED, {
      track_id: itemReleaseId,
      stream_length: hasBeenPlayedFor,
      screen_source: getScreen(),
    });
  }

  fireSeeMoreButtonClickedEvent() {
    if (!this.activeTrack) return;
    Analytics.trackEvent(AnalyticsEvent.PLAYER_SEE_MORE_INFO_CLICKED, {
      track_id: this.activeTrack.itemReleaseId,
    });
  }

  firePlayerFeaturedInClickedEvent(gridId: number) {
    Analytics.trackEvent(AnalyticsEvent.GRID_FEATURED_IN_CLICKED, {
      grid_id: gridId,
      screen_source: getScreen(),
    });
  }

  fireAlbumPlayedEvent(albumId: number) {
    Analytics.trackEvent(AnalyticsEvent.ALBUM_PLAYED, { album_id: albumId });
  }

  /** An open stretch belongs to the user who listened, not to the next one. */
  forget() {
    this.activeTrack = null;
  }

  private endStretch(cause: TrackPlayedCause) {
    if (!this.activeTrack) return;
    this.fireActiveTrackPlayedEvent(cause);
    this.activeTrack = { ...this.activeTrack, ...NEW_STRETCH };
  }

  private fireActiveTrackPlayedEvent(cause: TrackPlayedCause) {
    if (!this.activeTrack) return;
    const { itemId, itemReleaseId, gridId, url, duration, hasBeenPlayedFor } = this.activeTrack;
    const profileId = AppAtomStore.get(ActiveProfileIdAtom);
    if (!profileId) {
      LoggerService.warn('[PlayerAnalytics] ProfileId is not available for track played event');
      return;
    }
    Analytics.trackEvent(AnalyticsEvent.TRACK_PLAYED, {
      cause,
      track_id: itemReleaseId,
      track_duration: duration,
      grid_id: gridId ?? null,
      stream_length: hasBeenPlayedFor,
      screen_source: getScreen(),
    });
    void reportPlayerTrackStreamed({
      profileId,
      itemId,
      itemReleaseId,
      streamUrl: url,
      duration: hasBeenPlayedFor,
      endCause: cause,
      gridId,
    });
    LoggerService.debug('[PlayerAnalytics] Track streamed', { itemId, itemReleaseId });
  }

  /** Returns whether the stretch counts as billed; without a profile it is tried again. */
  private fireBillableStreamEvent(track: CountedTrack) {
    const profileId = AppAtomStore.get(ActiveProfileIdAtom);
    if (!profileId) return false;
    const { itemId, itemReleaseId, gridId } = track;
    Analytics.trackEvent(AnalyticsEvent.TRACK_STREAMED, {
      track_id: itemReleaseId,
      grid_id: gridId ?? null,
      screen_source: getScreen(),
    });
    void reportPlayerTrackBillableStreamed({ profileId, itemId, itemReleaseId, gridId });
    LoggerService.debug('[PlayerAnalytics] Track billable stream', { itemId, itemReleaseId });
    void announced(AppEventEmitter.emitAsync(BILLED, track), BILLED);
    return true;
  }

  private trackButton(
    event:
      typeof AnalyticsEvent.TRACK_NEXT_BUTTON_CLICKED | typeof AnalyticsEvent.TRACK_PREVIOUS_BUTTON_CLICKED,
  ) {
    if (!this.activeTrack) return;
    const { itemReleaseId, hasBeenPlayedFor } = this.activeTrack;
    Analytics.trackEvent(event, { track_id: itemReleaseId, stream_length: hasBeenPlayedFor });
  }
}

async function announced(listeners: Promise<void>, event: string) {
  try {
    await listeners;
  } catch (error) {
    LoggerService.error(`[PlayerAnalytics] Emitting "${event}" event failed!`, { error });
  }
}

export const PlayerAnalytics = new PlayerAnalyticsCounter();
