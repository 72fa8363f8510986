import { useEffect, useEffectEvent } from 'react';

import { AppEventEmitter, type Events } from '#/core/events/AppEventEmitter';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { dispatchNativeCommand } from '#/platform/nativeCommand';

type CreationEvent = (typeof Events)[
  'MUSIC_FEED_POST_CREATED' | 'MUSIC_FEED_POST_REPLY_CREATED' | 'MUSIC_FEED_POST_REPLY_TO_REPLY_CREATED'];

/** Shows people what they have just written, which is at the top once the list has drawn it. */
export function useScrollToTopAfter(
  event: CreationEvent,
  delayMs: number,
  scrollToTop: () => void,
  prepare?: () => void,
) {
  const begin = useEffectEvent(() => prepare?.());
  const scroll = useEffectEvent(scrollToTop);
  const startTimer = useTimeout();
  useEffect(
    () =>
      AppEventEmitter.on(event, () => {
        begin();
        startTimer(() => dispatchNativeCommand(() => scroll()), delayMs);
      }),
    [event, delayMs, startTimer],
  );
}
