import { View } from 'react-native';

import type { WebPageProps } from './types';

/** The page is isolated: it can reach neither the app nor what the app stores. */
export const WebPage = ({ url, title, onLoad, style }: WebPageProps) => (
  <View style={style}>
    <iframe
      title={title}
      src={url}
      sandbox="allow-scripts allow-popups"
      onLoad={onLoad}
      style={{ flex: 1, border: 0 }}
    />
  </View>
);
