export interface RecordedSession {
  apiKey: string;
  deviceId: string;
  /** When it began, in milliseconds. */
  sessionId: number;
}

export interface SessionReplay {
  /** Records some of the sessions. A second start ends the first recording: somebody else uses the app. */
  start(session: RecordedSession): Promise<void>;
  /** Goes on with the next session. */
  follow(sessionId: number): void;
  /** Joins an event to the recording that it happened in. */
  mark<Event extends object>(event: Event): Promise<Event>;
}
