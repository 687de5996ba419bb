import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

/** Where an element would lie in the list if it didn't stick to its top. */
function placeOf(element: HTMLElement) {
  const before = element.previousElementSibling as HTMLElement | null;
  return before ? before.offsetTop + before.offsetHeight : 0;
}

/**
 * In the browser a header that sticks has a box of its own around it, and would tell its place in that: 0. A list that
 * counts on it goes blank further down.
 */
export function SectionCell({ onLayout, ...cell }: ViewProps) {
  const tellPlace = (event: LayoutChangeEvent) => {
    const { layout } = event.nativeEvent;
    const box = (event.nativeEvent as unknown as { target: HTMLElement }).target.parentElement!;
    const sticks = getComputedStyle(box).position === 'sticky';
    onLayout?.(
      sticks
        ? { ...event, nativeEvent: { ...event.nativeEvent, layout: { ...layout, y: placeOf(box) } } }
        : event,
    );
  };
  return <View {...cell} onLayout={onLayout && tellPlace} />;
}
