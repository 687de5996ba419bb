export interface Point {
  x: number;
  y: number;
}

export type Zoom = { scale: number; x: number; y: number };

interface Size {
  width: number;
  height: number;
}

export interface Limits {
  smallest: number;
  largest: number;
  /** How far the content's edge can be drawn into its frame. */
  margin: number;
}

/** How far from the middle of its frame the content can be moved. */
function reach(scale: number, length: number, room: number, margin: number) {
  'worklet';
  return Math.max(0, (scale * length - room) / 2) + margin;
}

export function isMovable(scale: number, frame: Size, { margin }: Limits, content: Size): boolean {
  const across = reach(scale, content.width, frame.width, margin);
  return across > 0 || reach(scale, content.height, frame.height, margin) > 0;
}

/**
 * Enlarges what lies in the middle of a frame so that what was at `from` on the screen comes to lie at `to`, both
 * counted from the middle of the frame. As far as the content is large enough, it goes on filling the frame.
 */
export function zoomed(
  zoom: Zoom,
  scale: number,
  from: Point,
  to: Point,
  frame: Size,
  { smallest, largest, margin }: Limits = { smallest: 1, largest: 5, margin: 0 },
  content: Size = frame,
): Zoom {
  'worklet';
  const next = Math.min(Math.max(scale, smallest), largest);
  const bound = (place: number, length: number, room: number) => {
    const furthest = reach(next, length, room, margin);
    return Math.min(Math.max(place, -furthest), furthest);
  };
  const ratio = next / zoom.scale;
  return {
    scale: next,
    x: bound(to.x - (from.x - zoom.x) * ratio, content.width, frame.width),
    y: bound(to.y - (from.y - zoom.y) * ratio, content.height, frame.height),
  };
}
