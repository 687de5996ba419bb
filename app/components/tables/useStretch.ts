import { useState } from 'react';

/**
 * Which stretch of something long is drawn, from its scroll position and the room it has: what is in view, and as many
 * rooms more on either side as `ahead` says. It moves in steps, so that most scrolls draw nothing.
 */
export function useStretch(initialRoom: number, ahead: number) {
  const [room, setRoom] = useState(initialRoom);
  const [at, setAt] = useState(0);
  const step = room / 4;
  return {
    setRoom,
    moveTo: (position: number) => setAt(Math.floor(position / step) * step),
    /** Whether a part that lies there is drawn. */
    holds: (start: number, length: number) =>
      start + length > at - ahead * room && start < at + step + (1 + ahead) * room,
  };
}
