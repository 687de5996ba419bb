import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';

import { pullToRefresh } from './pullToRefresh';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type Place = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/**
 * Whether the user has scrolled down since `from`, and at most `distance` points are left below the visible
 * part.
 */
export const nearsEnd = (place: Place, from: number, distance: number) =>
  place.contentOffset.y > from &&
  place.contentSize.height - place.contentOffset.y <= place.layoutMeasurement.height + distance;

interface Options {
  onRefresh?: () => void;
  refreshing?: boolean;
  onLoadMore?: () => void;
  /** Asks for no more: a load is running. */
  paused?: boolean;
  empty: boolean;
  /** The first row: another one after each refresh. */
  first: unknown;
  /** Distance from the end, in points, at which the list requests more. */
  distance: number;
  /** Minimum time between two requests, in ms. */
  interval: number;
}

/** What a list does at its edges: pulled down at the top it refreshes, near the end it asks for more. */
export function useRefreshAndLoadMore({
  onRefresh,
  refreshing,
  onLoadMore,
  paused,
  empty,
  first,
  distance,
  interval,
}: Options) {
  // Scroll position at which the drag began. Browsers report no drags, so there it stays 0.
  const from = useRef(0);
  const lastAsked = useRef(0);
  const later = useRef<ReturnType<typeof setTimeout>>(undefined);
  const atEnd = useRef(false);
  const loadMore = useRef(onLoadMore);
  useEffect(() => {
    loadMore.current = paused ? undefined : onLoadMore;
  });
  useEffect(() => () => clearTimeout(later.current), []);
  const askForMore = () => {
    lastAsked.current = Date.now();
    loadMore.current?.();
  };
  const askAgain = useEffectEvent(() => {
    if (atEnd.current) later.current = setTimeout(askForMore, interval);
  });
  // If the user reached the end during a refresh, nothing was requested, and no scroll event will follow:
  // requests more now.
  useEffect(() => askAgain(), [first]);
  return {
    refreshControl: onRefresh && pullToRefresh(onRefresh, refreshing),
    contentStyle: empty ? styles.whole : onLoadMore && styles.draggable,
    onScrollBeginDrag: ({ nativeEvent }: ScrollEvent) => {
      from.current = nativeEvent.contentOffset.y;
      // The keyboard would cover the last rows.
      Keyboard.dismiss();
    },
    // React Native's list needs every scroll event to render ahead, so the requests are throttled here instead.
    onScroll: ({ nativeEvent }: ScrollEvent) => {
      clearTimeout(later.current);
      const ends = nearsEnd(nativeEvent, from.current, distance);
      atEnd.current = ends && !empty;
      if (!onLoadMore || paused || !ends) return;
      // At the very end no scroll event will follow: a request that comes too early is delayed, not dropped.
      const early = interval - Math.abs(Date.now() - lastAsked.current);
      if (early > 0) later.current = setTimeout(askForMore, early);
      else askForMore();
    },
  };
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  // A page shorter than the screen couldn't be scrolled, so the next one would never be requested.
  draggable: { minHeight: '101%' },
});
