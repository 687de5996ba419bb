import type { PageSize } from '@/platform/pdf';

import type { Board, Point, Stroke } from './types';

/** As SVG and PDF write a line; a dot is a very short one. */
export const pathOf = ([first, ...others]: Point[]): string =>
  [
    `M${first.x} ${first.y}`,
    ...(others.length ? others.map(({ x, y }) => `L${x} ${y}`) : [`L${first.x + 0.1} ${first.y}`]),
  ].join('');

/** Distance between a point and a line segment. */
function distance({ x, y }: Point, from: Point, to: Point): number {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const along = ((x - from.x) * dx + (y - from.y) * dy) / (dx * dx + dy * dy || 1);
  const nearest = Math.min(Math.max(along, 0), 1);
  return Math.hypot(x - from.x - nearest * dx, y - from.y - nearest * dy);
}

const REACH = 8;

/** The strokes that an eraser at this place leaves. */
export const erased = (strokes: Stroke[], eraser: Point): Stroke[] =>
  strokes.filter(
    ({ points, thickness }) =>
      !points.some(
        (point, index) => distance(eraser, points[index - 1] ?? point, point) <= REACH + thickness / 2,
      ),
  );

/** Changes the strokes of a page, and remembers the previous ones for undo, unless nothing has changed. */
export function changed(board: Board, page: number, change: (held: Stroke[]) => Stroke[]): Board {
  const { drawings, former } = board;
  const held = drawings[page] ?? [];
  const next = change(held);
  if (next.length === held.length) return board;
  return {
    drawings: { ...drawings, [page]: next },
    former: { ...former, [page]: [...(former[page] ?? []), held] },
  };
}

/** The page as it was before its last change. */
export function undone(board: Board, page: number): Board {
  const { drawings, former } = board;
  const before = former[page]?.at(-1);
  if (!before) return board;
  return {
    drawings: { ...drawings, [page]: before },
    former: { ...former, [page]: former[page].slice(0, -1) },
  };
}

/** Red, green and blue, from 0 to 1. */
export function rgbOf(color: string): [number, number, number] {
  const digits = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1];
  if (!digits) throw new Error('Invalid hex color');
  const pairs = digits.length === 3 ? [...digits].map(digit => digit + digit) : digits.match(/../g)!;
  return pairs.map(pair => parseInt(pair, 16) / 255) as [number, number, number];
}

/** The size at which all of a page can be seen, as wide as there is room. */
export function fitted(page: PageSize, room: PageSize): PageSize {
  const scale = Math.min(room.width / page.width, room.height / page.height);
  return { width: page.width * scale, height: page.height * scale };
}
