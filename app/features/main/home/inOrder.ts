import type { HomeGroups } from './types';

/** The tiles as the user has dragged them; functions granted since then follow in the server's order. */
export function inOrder(tiles: HomeGroups, order: number[]): HomeGroups {
  const place = new Map(order.map((id, index) => [id, index]));
  return [...tiles].sort((a, b) => (place.get(a.id) ?? Infinity) - (place.get(b.id) ?? Infinity) || 0);
}
