import { WebView } from 'react-native-webview';

import type { WebPageProps } from './types';

/** An external page inside a screen. Links to other apps open in those apps. */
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
