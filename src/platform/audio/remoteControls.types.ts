import type { AudioPlayer } from 'expo-audio';

import type { PlaybackProgress, PlaybackReport, QueueTrack, RemoteEvents } from './types';

type TellRemote = <Name extends keyof RemoteEvents>(name: Name, payload: RemoteEvents[Name]) => void;

/** What the system shows of the player outside the app. */
export interface RemoteControls {
  show(track: QueueTrack): void;
  update(report: PlaybackReport, progress: PlaybackProgress): void;
  hide(): void;
}

export type CreateRemoteControls = (player: AudioPlayer, tell: TellRemote) => RemoteControls;
