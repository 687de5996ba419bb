import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';

import { pullToRefresh } from './pullToRefresh';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type Place = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/** Further down than where the drag began, with no more than `distance` left below the visible part. */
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
  /** How near the end the list asks for more. */
  distance: number;
  /** The least time between two askings, in milliseconds. */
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
  // Browsers report no drags: there, whatever isn't the top counts as moved down.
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
  // Nothing was asked for where the end was reached during a refresh, and no further scroll will come.
  useEffect(() => askAgain(), [first]);
  return {
    refreshControl: onRefresh && pullToRefresh(onRefresh, refreshing),
    contentStyle: empty ? styles.whole : onLoadMore && styles.draggable,
    onScrollBeginDrag: ({ nativeEvent }: ScrollEvent) => {
      from.current = nativeEvent.contentOffset.y;
      // It would lie over the last rows.
      Keyboard.dismiss();
    },
    // The platform's list needs every scroll event to draw ahead, so the pace is kept here.
    onScroll: ({ nativeEvent }: ScrollEvent) => {
      clearTimeout(later.current);
      const ends = nearsEnd(nativeEvent, from.current, distance);
      atEnd.current = ends && !empty;
      if (!onLoadMore || paused || !ends) return;
      // At the very end no further scroll will come: what is too early now is asked for a little later.
      const early = interval - Math.abs(Date.now() - lastAsked.current);
      if (early > 0) later.current = setTimeout(askForMore, early);
      else askForMore();
    },
  };
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  // A page shorter than the screen couldn't be dragged, nor the next one be asked for.
  draggable: { minHeight: '101%' },
});
