export interface PushMessage {
  id: string;
  title?: string;
  body?: string;
  /** What the sender attached, each value a string. */
  data: Record<string, string>;
}

type Unsubscribe = () => void;

export interface Push {
  /** Fails where the device has no push service. */
  deviceToken(): Promise<string>;
  onTokenRefresh(listener: () => void): Unsubscribe;
  /** Nothing reaches the device under its token any more; whoever asks next gets another one. */
  giveUpToken(): Promise<void>;
  /** Messages that arrive while the app is in front; the system doesn't show those. */
  onForegroundMessage(listener: (message: PushMessage) => void): Unsubscribe;
  /**
   * The message whose notification started the app. It is returned once, so that it opens nothing a second
   * time.
   */
  takeInitialMessage(): Promise<PushMessage | null>;
  /** Messages whose notification brought the running app back to the front. */
  onOpened(listener: (message: PushMessage) => void): Unsubscribe;
  setBadge(count: number): Promise<void>;
}
