import { Platform, View } from 'react-native';
import WebView from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

import { openLink } from '../links';
import { pageOf, type PageSource } from './page';

export { escapeHtml } from './page';

/** The library would open all addresses that aren't listed here outside the app. */
const everything = ['*'];

/** Replaces the library's own error message, which is in English. */
const renderError = () => <View />;

/**
 * Opens pressed links outside the app. An iPhone also calls this for the text itself, for its frames, and for
 * redirects.
 */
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
      // Otherwise its cookies would stay for the phone's next user.
      incognito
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
