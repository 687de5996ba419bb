/*
 * Mounts the hook under a hand-made navigation object, moves the focus away and back, and records
 * what the screen is told: `true` for turning, `false` for upright.
 */
import { NavigationContext } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import * as display from '@/platform/display';

import { useTurning } from './useTurning';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

function Document() {
  useTurning(true);
  return null;
}

test('doesn’t rotate a screen because of a document that is open behind it', () => {
  const turned: boolean[] = [];
  jest.spyOn(display, 'unlockTurning').mockImplementation(() => void turned.push(true));
  jest.spyOn(display, 'lockPortrait').mockImplementation(() => void turned.push(false));
  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    // The event name is ignored, so `focus` below calls the listeners of every event.
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ComponentProps<typeof NavigationContext>['value'];
  const focus = (now: boolean) =>
    act(() => {
      // Set before the listeners run, so that one that asks `isFocused` gets the new state.
      isFocused = now;
      listeners.forEach(listener => listener());
    });
  let drawn!: ReactTestRenderer;
  act(() => {
    drawn = create(
      <NavigationContext value={navigation}>
        <Document />
      </NavigationContext>,
    );
  });
  focus(false);
  focus(true);
  act(() => drawn.unmount());
  // In order: mounted, focus lost, focus regained, unmounted. The last `false` comes from the
  // effect's cleanup.
  expect(turned).toEqual([true, false, true, false]);
});
