import type { Region } from '@/platform/filePicker';

interface Size {
  width: number;
  height: number;
}

/** The part of a photo that will be kept, by the places of its sides. */
export interface Frame {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** The sides a finger moves: one, the two of a corner, or all, which moves the frame. */
export type Grip = readonly (keyof Frame)[];

const WHOLE: Grip = ['left', 'top', 'right', 'bottom'];

/** How near a finger has to come to a side, and the smallest frame in which two fingertips find their sides. */
const REACH = 28;
const SMALLEST = 40;

/** Largest size with the same proportions that fits into `room`. */
export function fitted({ width, height }: Size, room: Size): Size {
  const scale = Math.min(room.width / width, room.height / height);
  return { width: width * scale, height: height * scale };
}

/** Frame to start with: the whole photo, or the largest part with the proportions of `shape`. */
export function firstFrame(photo: Size, shape: Size = photo): Frame {
  const { width, height } = fitted(shape, photo);
  const [left, top] = [(photo.width - width) / 2, (photo.height - height) / 2];
  return { left, top, right: left + width, bottom: top + height };
}

const nearer = <A extends keyof Frame, B extends keyof Frame>(frame: Frame, at: number, a: A, b: B) => {
  const side = Math.abs(at - frame[a]) < Math.abs(at - frame[b]) ? a : b;
  return Math.abs(at - frame[side]) <= REACH ? [side] : [];
};

/** Sides that a finger gets hold of at this position; none if it is far outside the frame. */
export function gripAt(frame: Frame, x: number, y: number): Grip {
  const inReach =
    x >= frame.left - REACH &&
    x <= frame.right + REACH &&
    y >= frame.top - REACH &&
    y <= frame.bottom + REACH;
  if (!inReach) return [];
  const sides = [...nearer(frame, x, 'left', 'right'), ...nearer(frame, y, 'top', 'bottom')];
  return sides.length ? sides : WHOLE;
}

const between = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

/** Frame after a drag by this distance. It stays on the photo. */
export function dragged(frame: Frame, grip: Grip, dx: number, dy: number, photo: Size): Frame {
  if (grip === WHOLE) {
    const x = between(dx, -frame.left, photo.width - frame.right);
    const y = between(dy, -frame.top, photo.height - frame.bottom);
    return { left: frame.left + x, right: frame.right + x, top: frame.top + y, bottom: frame.bottom + y };
  }
  const next = { ...frame };
  if (grip.includes('left')) next.left = between(frame.left + dx, 0, frame.right - SMALLEST);
  if (grip.includes('right')) next.right = between(frame.right + dx, frame.left + SMALLEST, photo.width);
  if (grip.includes('top')) next.top = between(frame.top + dy, 0, frame.bottom - SMALLEST);
  if (grip.includes('bottom')) next.bottom = between(frame.bottom + dy, frame.top + SMALLEST, photo.height);
  return next;
}

/** Part of the photo inside the frame, in pixels. `shown` is the size of the photo on the screen. */
export function regionOf({ left, top, right, bottom }: Frame, shown: Size, photo: Size): Region {
  const scale = photo.width / shown.width;
  const [x, y] = [Math.round(left * scale), Math.round(top * scale)];
  return {
    left: x,
    top: y,
    width: between(Math.round((right - left) * scale), 1, photo.width - x),
    height: between(Math.round((bottom - top) * scale), 1, photo.height - y),
  };
}
