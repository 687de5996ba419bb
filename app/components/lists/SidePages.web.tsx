import { useLayoutEffect, useRef } from 'react';

import type { SidePagesProps } from './SidePages';

/** In a browser a `FlatList` that snaps to pages jumps to another one whenever it draws more of them. */
export function SidePages({ count, page, onTurned, width, renderPage }: SidePagesProps) {
  const strip = useRef<HTMLDivElement>(null);
  const pageInView = () => Math.round(strip.current!.scrollLeft / width);
  useLayoutEffect(() => {
    // If the page is right already, its position isn't touched, as a finger may still be moving it.
    if (pageInView() !== page) strip.current!.scrollLeft = page * width;
  });
  const drawn = [page - 1, page, page + 1].filter(index => index >= 0 && index < count);
  return (
    <div
      key={width}
      ref={strip}
      style={{ ...styles.strip, width }}
      onScroll={() => {
        const next = pageInView();
        if (next !== page) onTurned(next);
      }}
    >
      {drawn.map(index => (
        <div key={index} style={{ ...styles.page, left: index * width, width }}>
          {renderPage(index)}
        </div>
      ))}
    </div>
  );
}

const styles = {
  strip: {
    flex: 1,
    overflowX: 'scroll',
    overflowY: 'hidden',
    position: 'relative',
    scrollbarWidth: 'none',
    scrollSnapType: 'x mandatory',
  },
  page: { height: '100%', position: 'absolute', scrollSnapAlign: 'start', scrollSnapStop: 'always' },
} as const;
