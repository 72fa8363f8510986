import { WebView } from 'react-native-webview';

import type { WebPageProps } from './types';

/** A page from elsewhere, inside a screen. Links to other apps open there. */
export const WebPage = ({ url, title, onLoad, onError, style }: WebPageProps) => (
  <WebView
    accessibilityLabel={title}
    source={{ uri: url }}
    originWhitelist={['https://*', 'http://*']}
    onLoad={onLoad}
    onError={onError}
    onHttpError={onError}
    style={style}
  />
);
