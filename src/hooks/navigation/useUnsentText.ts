import { NavigationContext, type EventArg, type NavigationAction } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { markBusy } from '#/core/busy';
import { getTranslation } from '#/localization/translator';
import { takeHeldUp } from '#/navigation/openInTab';
import { isOpenedFromOutside } from '#/navigation/openFromOutside';
import { confirm } from '#/services/dialogs/confirm';

type Removal = EventArg<'beforeRemove', true, { action: NavigationAction }>;

interface Options {
  /** Asks whatever closes the screen, the person's own way back as well. */
  asksAlways?: boolean;
}

/** One question is enough for several fields. */
let isAsking = false;

/**
 * A push or a link that would close the screen, and with it what somebody is writing there, has to ask. A new post leaves
 * it open.
 */
export function useUnsentText(text = '', { asksAlways = false }: Options = {}) {
  const navigation = useContext(NavigationContext);
  const hasText = text.trim() !== '';
  useEffect(() => (hasText ? markBusy('unsent text') : undefined), [hasText]);

  const hold = useEffectEvent(async (removal: Removal) => {
    const { action } = removal.data;
    if (!hasText || action.type === 'RESET') return;
    // The question puts the keyboard away, with which some screens close.
    if (!asksAlways && !isOpenedFromOutside() && !isAsking) return;
    removal.preventDefault();
    // Whoever has just posted would take the question for one about their post.
    if (isAsking || action.type === 'POP_TO') return;
    isAsking = true;
    const isGivenUp = await confirm({
      title: getTranslation('common.unsentText.question'),
      action: getTranslation('common.unsentText.discard'),
      cancelLabel: getTranslation('common.unsentText.keep'),
    });
    isAsking = false;
    const openHeldUp = takeHeldUp();
    if (!isGivenUp) return;
    navigation?.dispatch(action);
    openHeldUp?.();
  });
  useEffect(
    () => navigation?.addListener('beforeRemove' as never, (removal: Removal) => void hold(removal)),
    [navigation],
  );
}
