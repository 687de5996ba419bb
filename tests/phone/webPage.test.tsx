/*
 * Asks the `WebPage` component, as the web view would, whether it may load an address, and checks
 * which addresses go to `openLink` instead. The cases differ by platform.
 */
import { Platform } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { openLink } from '@/platform/links';
import { WebPage } from '@/platform/webPage';

jest.mock('@/platform/links', () => ({ openLink: jest.fn() }));
// The real component opens every address outside the app that isn't in `originWhitelist`.
jest.mock('react-native-webview', () => 'WebView');

const link = 'https://may.chu/tin';
/**
 * A case with neither `loads` nor `opens` expects the address to be dropped: not loaded and not
 * opened outside either.
 */
const asked = Platform.select({
  android: [{ what: 'a pressed link', url: link, navigationType: 'other', isTopFrame: true, opens: true }],
  default: [
    { what: 'the text', url: 'about:blank', navigationType: 'other', isTopFrame: true, loads: true },
    { what: 'a frame in it', url: link, navigationType: 'other', isTopFrame: false, loads: true },
    { what: 'a pressed link', url: link, navigationType: 'click', isTopFrame: true, opens: true },
    { what: 'a pressed link of a frame', url: link, navigationType: 'click', isTopFrame: false, opens: true },
    { what: 'a page it leads to by itself', url: link, navigationType: 'other', isTopFrame: true },
  ],
});

test.each(asked)(
  'only links that are pressed open outside: $what',
  async ({ what, loads, opens, ...event }) => {
    let page!: ReactTestRenderer;
    await act(async () => {
      page = create(<WebPage html="<p>Thông báo</p>" />);
    });
    // The mocked web view is a plain element, so its props are exactly what the component passes
    // to it.
    const { originWhitelist, onShouldStartLoadWithRequest: mayLoad } = page.root.findByType(
      'WebView' as never,
    ).props;
    expect(originWhitelist).toEqual(['*']);
    expect(mayLoad(event)).toBe(loads === true);
    // `splice(0)` returns the recorded calls and empties the list, so the next case starts without
    // any.
    expect(jest.mocked(openLink).mock.calls.splice(0)).toEqual(opens ? [[link]] : []);
    await act(async () => page.unmount());
  },
);
