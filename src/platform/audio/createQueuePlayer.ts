import EventEmitter2 from 'eventemitter2';
import { createAudioPlayer, type AudioPlayer, type AudioStatus } from 'expo-audio';

import { network } from '#/platform/network';
import { clamp } from '#/utils/clamp';
import { setAudioMode } from './audioMode';
import { loadTrack } from './loadTrack';
import { isJump, isProgressDue, missedReports, readState } from './playback';
import { activeOf, createQueue, EMPTY_QUEUE, step, type Queue } from './queue';
import { createRemoteControls } from './remoteControls';
import type { RemoteControls } from './remoteControls.types';
import { runDueTasks } from './runLater';
import { startPlayer } from './startPlayer';
import type { PlaybackProgress, PlaybackReport, QueueEvents, QueuePlayer, QueueTrack } from './types';

/**
 * How often the player reports its position. A browser does so four times a second, and only when asked more
 * often.
 */
const STATUS_INTERVAL_MS = 240;
/** Music that lost its connection resumes by itself if the network is back within this time. */
const RESUMES_WITHIN_MS = 10 * 60_000;
const END_TOLERANCE = 0.1;

/** A queue on top of a single player, so that two tracks can never play at once. */
export function createQueuePlayer<Track extends QueueTrack>(): QueuePlayer<Track> {
  const events = new EventEmitter2();
  let player: AudioPlayer | null = null;
  let controls: RemoteControls | null = null;

  let queue: Queue<Track> = EMPTY_QUEUE;
  let report: PlaybackReport = { state: 'none' };
  let progress: PlaybackProgress = { position: 0, duration: 0 };
  let reportedPosition = 0;
  /** When the music last fell silent; 0 once the listener asks for a track, whose failure is their answer. */
  let silentSince = 0;
  /** Whether the listener wants to hear the active track. */
  let isWanted = false;
  /** Whether the player was given the active track. */
  let isOpen = false;
  /** What has failed goes on only once the player is given it anew. */
  let hasFailed = false;
  let hasSounded = false;
  /** "Play" was pressed during a call: Android starts the player afterwards. */
  let isHeldBack = false;
  /** How many seeks the player is still carrying out. */
  let seeks = 0;
  /** When playback was at `progress`; unset while it is paused. */
  let lastHeardAt = Infinity;
  /** The network has come back since the track was requested, so its failure may be from before. */
  let isAskedTooEarly = false;

  const emit = <Name extends keyof QueueEvents<Track>>(name: Name, payload: QueueEvents<Track>[Name]) =>
    void events.emit(name, payload);

  const tellProgress = () => {
    reportedPosition = progress.position;
    controls?.update(report, progress);
    emit('progressUpdated', progress);
  };

  const hasJumpedTo = (position: number) =>
    isJump(progress.position, position, Math.max(0, Date.now() - lastHeardAt) / 1000);

  /**
   * A phone that was busy gets several seconds at once, which listeners that count them would take for a
   * jump.
   */
  const tellMissed = (position: number) => {
    if (seeks > 0 || hasJumpedTo(position)) return;
    for (const missed of missedReports(progress.position, position)) {
      progress = { ...progress, position: missed };
      tellProgress();
    }
  };

  const settle = (next: PlaybackReport) => {
    if (next.state === report.state && next.error === report.error) return;
    if (report.state === 'playing') silentSince = Date.now();
    report = next;
    controls?.update(report, progress);
    emit('playbackState', report);
  };

  const send = async (position: number) => {
    seeks++;
    await player?.seekTo(position).catch(() => {});
    seeks--;
  };

  const isReady = () => player !== null && isOpen && player.isLoaded && !player.isBuffering;
  const refresh = () => {
    const facts = { hasTrack: queue.index >= 0, isWanted, isReady: !isHeldBack && isReady(), hasSounded };
    settle({ state: readState(facts) });
  };

  const start = (from: AudioPlayer) => {
    lastHeardAt = Date.now();
    setAudioMode(true);
    startPlayer(from);
  };

  /** Loads the active track, and starts it if the listener wants to hear it. */
  const open = () => {
    const track = activeOf(queue);
    if (!player || !track) return;
    player.pause();
    isHeldBack = false;
    loadTrack(player, track.url);
    isAskedTooEarly = false;
    if (progress.position > 0) void send(progress.position);
    isOpen = true;
    hasFailed = false;
    hasSounded = false;
    controls?.show(track);
    if (isWanted) start(player);
    refresh();
  };

  /** Reports how far the track was heard before it is left, which goes beyond the last report. */
  const leave = () => {
    if (report.state !== 'playing' || !player) return;
    const position = player.currentTime;
    tellMissed(position);
    progress = { ...progress, position };
    tellProgress();
  };

  const activate = (next: Queue<Track>) => {
    // After a restart nothing is fetched until somebody wants to hear something.
    const isInUse = isWanted || isOpen;
    queue = next;
    const track = activeOf(queue);
    progress = { position: 0, duration: track?.duration ?? 0 };
    isOpen = false;
    emit('activeTrackChanged', track ? { track, index: queue.index } : {});
    tellProgress();
    if (isInUse) open();
    else refresh();
  };

  const finish = () => {
    if (report.state === 'ended') return;
    tellMissed(progress.duration);
    progress = { ...progress, position: progress.duration };
    tellProgress();
    const next = step(queue, 1);
    if (next) return activate(next);
    isWanted = false;
    player?.pause();
    settle({ state: 'ended' });
  };

  const hear = (status: AudioStatus) => {
    runDueTasks();
    if (!player || !isOpen) return;
    if (status.error) {
      hasFailed = true;
      if (isWanted && isAskedTooEarly) return open();
      return settle({ state: 'error', error: status.error });
    }
    // An end may still be on its way while the next track already loads.
    if (status.didJustFinish && isWanted && !player.isBuffering) return finish();

    const before = report;
    // Querying the player blocks the script, so it isn't queried while it just keeps playing.
    const playsOn = report.state === 'playing' && status.playing && !status.isBuffering;
    if (!playsOn) {
      if (!isReady()) {
        if (report.state !== 'error' && report.state !== 'ended') refresh();
        return;
      }
      // Android gives it anew by itself when it is started from the lock screen.
      hasFailed = false;
      // The system pauses for a phone call, and its own controls act on the player directly.
      isHeldBack &&= player.paused;
      isWanted = isHeldBack || !player.paused;
      // Started from the lock screen, it may still have the mode of a sound.
      if (isWanted) setAudioMode(true);
      hasSounded ||= isWanted;
      refresh();
    }
    if (report === before && seeks === 0 && hasJumpedTo(status.currentTime)) {
      tellProgress();
      emit('systemSeek', {});
    } else tellMissed(status.currentTime);
    lastHeardAt = report.state === 'playing' ? Date.now() : Infinity;
    // While seeking, the player may still report the previous position.
    const position = seeks > 0 ? progress.position : status.currentTime;
    progress = { position, duration: status.duration || progress.duration };
    if (report !== before || isProgressDue(reportedPosition, progress.position)) tellProgress();
  };

  network.subscribe(({ isConnected }) => {
    const isCutOff = report.state === 'error' && isWanted && Date.now() - silentSince < RESUMES_WITHIN_MS;
    if (isConnected) isAskedTooEarly = true;
    if (isConnected && isCutOff) open();
  });

  const pause = () => {
    if (report.state === 'ended') return;
    leave();
    isWanted = false;
    isHeldBack = false;
    lastHeardAt = Infinity;
    player?.pause();
    refresh();
  };

  const seekTo = (position: number) => {
    if (queue.index < 0) return;
    leave();
    progress = { ...progress, position: clamp(position, 0, progress.duration) };
    reportedPosition = -1;
    if (!isOpen) return tellProgress();
    // By then the caller has counted what was heard before.
    void send(progress.position).then(() => reportedPosition < 0 && tellProgress());
  };

  const play = () => {
    if (!player || queue.index < 0) return;
    isWanted = true;
    silentSince = 0;
    if (progress.duration > 0 && progress.position >= progress.duration - END_TOLERANCE) {
      const next = step(queue, 1);
      if (next) return activate(next);
      seekTo(0);
    }
    if (!isOpen || hasFailed) return open();
    if (player.paused) start(player);
    isHeldBack = isReady() && player.paused;
    refresh();
  };

  const skip = (next: Queue<Track> | null) => {
    if (!next) return;
    leave();
    activate(next);
  };

  return {
    setUp() {
      if (player) return;
      player = createAudioPlayer(null, { updateInterval: STATUS_INTERVAL_MS });
      player.addListener('playbackStatusUpdate', hear);
      controls = createRemoteControls(player, (name, payload) => void events.emit(name, payload));
    },
    on(name, listener) {
      events.on(name, listener);
      return () => void events.off(name, listener);
    },

    replace(tracks, options) {
      leave();
      isWanted = options.play;
      activate(createQueue(tracks, options.index));
      silentSince = 0;
    },
    append(tracks) {
      queue = createQueue([...queue.tracks, ...tracks], queue.index);
    },
    surround(tracks, index) {
      queue = createQueue(tracks, index);
    },
    removeUpcoming() {
      const upcoming = queue.tracks.slice(queue.index + 1);
      queue = createQueue(queue.tracks.slice(0, queue.index + 1), queue.index);
      return upcoming;
    },
    skipTo: (index) => skip(queue.tracks[index] ? { ...queue, index } : null),
    skipToNext: () => skip(step(queue, 1)),
    skipToPrevious: () => skip(step(queue, -1)),
    play,
    pause,
    stop() {
      pause();
      isOpen = false;
      seekTo(0);
      controls?.hide();
    },
    seekTo,
    reset() {
      pause();
      isOpen = false;
      activate(EMPTY_QUEUE);
      controls?.hide();
    },

    queue: () => queue.tracks,
    activeTrack: () => activeOf(queue),
    activeIndex: () => (queue.index < 0 ? null : queue.index),
    state: () => report,
    isWanted: () => isWanted,
    progress: () =>
      report.state === 'playing' && player ? { ...progress, position: player.currentTime } : progress,
  };
}
