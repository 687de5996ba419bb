/** Points per second from which a short swipe turns the page, too. */
const FLICK = 500;

/** The page to show after a swipe by a share (`moved`) of the page's width, released at this speed. */
export function pageAfter(page: number, moved: number, speed: number, last: number): number {
  const turns = Math.abs(moved) > 1 / 3 || (Math.abs(speed) > FLICK && speed * moved > 0);
  return turns ? Math.min(Math.max(page - Math.sign(moved), 0), last) : page;
}
