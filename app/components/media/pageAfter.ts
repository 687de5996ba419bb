/** Points per second from which a short swipe turns the page, too. */
const FLICK = 500;

/** The page to show when a finger has moved one by a share of its width, and leaves it at that speed. */
export function pageAfter(page: number, moved: number, speed: number, last: number): number {
  const turns = Math.abs(moved) > 1 / 3 || (Math.abs(speed) > FLICK && speed * moved > 0);
  return turns ? Math.min(Math.max(page - Math.sign(moved), 0), last) : page;
}
