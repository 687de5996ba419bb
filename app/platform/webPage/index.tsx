import { View } from 'react-native';
import WebView from 'react-native-webview';

import { pageOf, type PageSource } from './page';

export { escapeHtml } from './page';

/** In place of the library's own sign, which is in English. */
const renderError = () => <View />;

/** A web address, or an HTML text: its scripts don't run, and its links open outside the app. */
export const WebPage = (page: PageSource) =>
  page.html === undefined ? (
    <WebView
      source={{ uri: page.url }}
      startInLoadingState
      renderError={renderError}
      onError={page.onError}
    />
  ) : (
    <WebView source={{ html: pageOf(page.html) }} javaScriptEnabled={false} originWhitelist={[]} />
  );
