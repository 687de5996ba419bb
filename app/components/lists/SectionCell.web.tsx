import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

/** Where an element would lie in the list if it didn't stick to its top. */
function placeOf(element: HTMLElement) {
  const before = element.previousElementSibling as HTMLElement | null;
  return before ? before.offsetTop + before.offsetHeight : 0;
}

/**
 * In browsers a sticky header has an element of its own around it, and would report its position in there: 0.
 * The list relies on that position, and would go blank further down.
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
