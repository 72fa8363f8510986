import EventEmitter2 from 'eventemitter2';

export const Events = {
  ACCESS_TOKEN_REFRESH_FAILED: 'access-token.refresh-failed',
  UNEXPECTED_UNAUTHORIZED_ERROR: 'unexpected.unauthorized-error',
  APP_OPENED_VIA_PUSH_NOTIFICATION: 'app.opened-via-push-notification',
  REMOTE_CONFIG_UPDATED_ATTRIBUTE: 'remote-config.updated-attribute',
  ACTIVE_TRACK_REACHED_5_SECONDS_PROGRESS: 'active-track.reached-5-seconds-progress',
  BILLABLE_STREAM_REPORTED: 'stream.billable-stream-reported',
  QUICK_MESSAGE_SENT: 'quick-message.sent',
  MUSIC_FEED_POST_CREATED: 'music-feed-post.created',
  MUSIC_FEED_POST_REPLY_CREATED: 'music-feed-post-reply.created',
  MUSIC_FEED_POST_REPLY_TO_REPLY_CREATED: 'music-feed-post-reply-to-reply.created',
} as const;

type EventName = (typeof Events)[keyof typeof Events];

/**
 * What each event carries; an event that is not listed carries nothing.
 * A feature adds its own with `declare module '#/core/events/AppEventEmitter'`.
 */
export interface EventPayloads {
  'access-token.refresh-failed': { reason?: string };
  'unexpected.unauthorized-error': { reason?: string };
  'app.opened-via-push-notification': import('#/platform/push').PushMessage;
  'quick-message.sent': {
    message: string;
    receiverProfileId: number;
    type: 'direct' | 'blast';
    /** The conversation's; a Blast has none. */
    chatChannelId?: string;
  };
}

type Payload<Name extends string> = Name extends keyof EventPayloads ? [payload: EventPayloads[Name]] : [];
type Listener<Name extends string> = (...payload: Payload<Name>) => unknown;
type AnyEventName = EventName | `${typeof Events.REMOTE_CONFIG_UPDATED_ATTRIBUTE}_${string}`;

const emitter = new EventEmitter2({
  wildcard: false,
  delimiter: '.',
  newListener: false,
  removeListener: false,
  maxListeners: 10,
});

/** Announces events between parts that know nothing of each other. Only current listeners hear them. */
export const AppEventEmitter = {
  /** Returns the function that ends the subscription. */
  on<Name extends AnyEventName>(name: Name, listener: Listener<Name>): () => void {
    emitter.on(name, listener as never);
    return () => void emitter.off(name, listener as never);
  },
  off<Name extends AnyEventName>(name: Name, listener: Listener<Name>) {
    emitter.off(name, listener as never);
  },
  emit<Name extends AnyEventName>(name: Name, ...payload: Payload<Name>) {
    emitter.emit(name, ...payload);
  },
  /** Resolves once everything that the listeners returned has; rejects with the first failure. */
  async emitAsync<Name extends AnyEventName>(name: Name, ...payload: Payload<Name>): Promise<void> {
    await emitter.emitAsync(name, ...payload);
  },
};
