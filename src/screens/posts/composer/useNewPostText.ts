import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useUnsentText } from '#/hooks/navigation/useUnsentText';

/** A new post can be long, so giving it up takes a question. Returns what closes its sheet once it has been sent. */
export function useNewPostText(text: string, navigation: Pick<NavigationProp<ParamListBase>, 'getParent'>) {
  const [isSent, setIsSent] = useState(false);
  useUnsentText(isSent ? undefined : text, { asksAlways: true });
  useEffect(() => {
    if (isSent) navigation.getParent()?.goBack();
  }, [isSent, navigation]);
  return () => setIsSent(true);
}
