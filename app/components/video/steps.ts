import type { AccessibilityActionEvent } from 'react-native';

const directions: Record<string, number> = {
  increment: 1,
  ArrowRight: 1,
  ArrowUp: 1,
  decrement: -1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

interface KeyEvent {
  nativeEvent: { key: string };
  preventDefault: () => void;
}

/** For a slider: moves it without a finger, by a screen reader or the arrow keys. */
export const steps = (move: (direction: number) => void) => ({
  accessible: true,
  focusable: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    move(directions[nativeEvent.actionName]),
  onKeyDown: (event: KeyEvent) => {
    const direction = directions[event.nativeEvent.key];
    if (!direction) return;
    event.preventDefault();
    move(direction);
  },
});
