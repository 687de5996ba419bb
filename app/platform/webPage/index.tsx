import { Platform, View } from 'react-native';
import WebView from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

import { openLink } from '../links';
import { pageOf, type PageSource } from './page';

export { escapeHtml } from './page';

/** The library would open all others outside. */
const everything = ['*'];

/** In place of the library's own sign, which is in English. */
const renderError = () => <View />;

/** Links that are pressed open outside. An iPhone also asks about the text itself, its frames, and where it leads by itself. */
function mayLoad({ url, navigationType, isTopFrame }: ShouldStartLoadRequest): boolean {
  if (url.startsWith('about:')) return true;
  const isPressed = Platform.OS === 'android' || navigationType === 'click';
  if (isPressed) openLink(url);
  return !isPressed && !isTopFrame;
}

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
    <WebView
      source={{ html: pageOf(page.html) }}
      javaScriptEnabled={false}
      originWhitelist={everything}
      onShouldStartLoadWithRequest={mayLoad}
    />
  );
