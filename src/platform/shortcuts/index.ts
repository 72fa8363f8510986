import { Linking } from 'react-native';

import { getStartLink } from '#/platform/startLink';
import { readShortcut } from './shortcutLink';
import type { Shortcuts } from './types';

export const shortcuts: Shortcuts = {
  getInitial: async () => readShortcut(await getStartLink()),
  onPress(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      const id = readShortcut(url);
      if (id) listener(id);
    });
    return () => subscription.remove();
  },
};
