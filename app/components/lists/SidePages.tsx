import { type ReactNode, useEffect, useMemo, useRef } from 'react';
import { FlatList, View } from 'react-native';

export interface SidePagesProps {
  count: number;
  /** The one in view. */
  page: number;
  /** A finger has turned to another page. */
  onTurned: (page: number) => void;
  width: number;
  renderPage: (page: number) => ReactNode;
}

/** Pages side by side, each as wide as the view. Only those around the one in view are drawn. */
export function SidePages({ count, page, onTurned, width, renderPage }: SidePagesProps) {
  const list = useRef<FlatList<number>>(null);
  const pages = useMemo(() => Array.from({ length: count }, (_, index) => index), [count]);
  const inView = useRef(page);
  useEffect(() => {
    if (page === inView.current) return;
    inView.current = page;
    list.current?.scrollToIndex({ index: page, animated: false });
  }, [page]);
  return (
    <FlatList
      key={width}
      ref={list}
      style={{ width }}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      data={pages}
      keyExtractor={String}
      initialScrollIndex={page}
      initialNumToRender={1}
      windowSize={3}
      getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
      onScroll={({ nativeEvent }) => {
        const next = Math.round(nativeEvent.contentOffset.x / width);
        if (next === inView.current) return;
        // A swipe turns one page at a time. Larger jumps come from the list itself, while it scrolls to its
        // first page.
        if (Math.abs(next - inView.current) >= 3)
          return list.current?.scrollToIndex({ index: inView.current, animated: false });
        inView.current = next;
        onTurned(next);
      }}
      renderItem={({ item }) => <View style={{ width }}>{renderPage(item)}</View>}
    />
  );
}
