import { useEffect, useRef, useState } from 'react';
import { PanResponder } from 'react-native';

interface Drag {
  /** Gets the place touched, from the upper left corner of what was touched. */
  onStart: (x: number, y: number) => void;
  /** Gets how far the finger has moved since. */
  onMove: (dx: number, dy: number) => void;
  onEnd?: (dx: number) => void;
}

/** For a view that takes the finger as soon as it is touched, and keeps it until it is lifted. */
export function useDrag(drag: Drag) {
  const latest = useRef(drag);
  useEffect(() => {
    latest.current = drag;
  });
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) =>
        latest.current.onStart(nativeEvent.locationX, nativeEvent.locationY),
      onPanResponderMove: (_, { dx, dy }) => latest.current.onMove(dx, dy),
      onPanResponderRelease: (_, { dx }) => latest.current.onEnd?.(dx),
      onPanResponderTerminate: (_, { dx }) => latest.current.onEnd?.(dx),
    }),
  );
  return panHandlers;
}
