import * as MailComposer from 'expo-mail-composer';
import { Linking } from 'react-native';

import { isShortcutLink } from '#/platform/shortcuts/shortcutLink';
import { getStartLink } from '#/platform/startLink';
import { withSystemScreen } from '#/platform/systemScreen';
import { isSafeLink } from './isSafeLink';
import type { Links } from './types';

export const links: Links = {
  // Keyboards begin a message with "Https": Android opens that, but only finds an app for "https".
  canOpen: async (url) => isSafeLink(url) && Linking.canOpenURL(new URL(url).href),
  async open(url) {
    if (!isSafeLink(url)) throw new Error('This kind of link is not opened');
    await withSystemScreen(() => Linking.openURL(url));
  },
  openSettings: () => withSystemScreen(() => Linking.openSettings()),
  composeMail: async (mail) => (await withSystemScreen(() => MailComposer.composeAsync(mail))).status,
  async getInitial() {
    const url = await getStartLink();
    return url && !isShortcutLink(url) ? url : null;
  },
  onOpen(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (!isShortcutLink(url)) listener(url);
    });
    return () => subscription.remove();
  },
};
