export interface Point {
  x: number;
  y: number;
}

type Zoom = { scale: number; x: number; y: number };

interface Frame {
  width: number;
  height: number;
}

const LARGEST = 5;

/**
 * Enlarges a picture so that what lay at `from` on the screen comes to lie at `to`, both counted from the middle of
 * its frame. The picture goes on filling its frame.
 */
export function zoomed(zoom: Zoom, scale: number, from: Point, to: Point, frame: Frame): Zoom {
  'worklet';
  const next = Math.min(Math.max(scale, 1), LARGEST);
  const bound = (place: number, length: number) => {
    const furthest = ((next - 1) * length) / 2;
    return Math.min(Math.max(place, -furthest), furthest);
  };
  const ratio = next / zoom.scale;
  return {
    scale: next,
    x: bound(to.x - (from.x - zoom.x) * ratio, frame.width),
    y: bound(to.y - (from.y - zoom.y) * ratio, frame.height),
  };
}
