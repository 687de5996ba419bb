import WebView from 'react-native-webview';

import { pageOf, type PageSource } from './page';

export { escapeHtml } from './page';

/** A web address, or an HTML text: its scripts don't run, and its links open outside the app. */
export const WebPage = ({ url, html }: PageSource) =>
  html === undefined ? (
    <WebView source={{ uri: url }} startInLoadingState />
  ) : (
    <WebView source={{ html: pageOf(html) }} javaScriptEnabled={false} originWhitelist={[]} />
  );
