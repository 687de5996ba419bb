import { useEffect, useRef, useState } from 'react';
import { PanResponder } from 'react-native';

interface Drag {
  /** Gets the touched position, relative to the upper left corner of the touched view. */
  onStart: (x: number, y: number) => void;
  /** Gets how far the finger has moved since. */
  onMove: (dx: number, dy: number) => void;
  onEnd?: (dx: number) => void;
}

/** Handlers for a view that captures a touch at once, and keeps it until the finger is lifted. */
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
