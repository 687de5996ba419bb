import type { TapPlace } from '.';

let stop = () => {};

/**
 * Covers the place of a tap while something else lies there. Browsers press a button even if
 * `SecondTapGuard` has taken the touch, so only a cover keeps the second tap off it.
 */
export function coverWhile({ x, y, size, time }: TapPlace, isOver: () => boolean) {
  stop();
  const cover = document.createElement('div');
  cover.style.cssText = `position: absolute; z-index: 2000; width: ${size}px; height: ${size}px;
    left: ${x - size / 2}px; top: ${y - size / 2}px`;
  // A tap on the cover leaves the focus in its field.
  cover.addEventListener('mousedown', event => event.preventDefault());
  let frame = 0;
  const look = () => {
    if (!isOver()) cover.remove();
    else if (!cover.isConnected) document.body.append(cover);
    frame = requestAnimationFrame(look);
  };
  // The cover must not appear before the first tap has pressed its button.
  const pressed = new AbortController();
  document.addEventListener('click', look, { capture: true, once: true, signal: pressed.signal });
  const end = setTimeout(() => stop(), time);
  stop = () => {
    pressed.abort();
    cancelAnimationFrame(frame);
    clearTimeout(end);
    cover.remove();
  };
}

/** Keeps the touch that has just begun from pressing anything: a busy browser may deliver it when the cover has gone. */
export function dropPress() {
  const isOver = new AbortController();
  const { signal } = isOver;
  const drop = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
    isOver.abort();
  };
  document.addEventListener('click', drop, { capture: true, signal });
  // A touch that scrolls ends without a click.
  document.addEventListener('pointerdown', () => isOver.abort(), { capture: true, signal });
}
