import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Tells where a view stands in the app, as touches, layers and the keyboard are counted. */
export const measureView = (view: RefObject<ViewInstance | null>, tell: (place: Place) => void) =>
  view.current?.measureInWindow((x, y, width, height) => tell({ x, y, width, height }));
