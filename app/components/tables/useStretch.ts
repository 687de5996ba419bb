import { useState } from 'react';

/**
 * Tells which part of long content has to be rendered: what is visible, and `ahead` times as much on either
 * side. The part moves in steps, so that most scroll events change nothing.
 */
export function useStretch(initialRoom: number, ahead: number) {
  const [room, setRoom] = useState(initialRoom);
  const [at, setAt] = useState(0);
  const step = room / 4;
  return {
    setRoom,
    moveTo: (position: number) => setAt(Math.floor(position / step) * step),
    /** Whether a piece at this position has to be rendered. */
    holds: (start: number, length: number) =>
      start + length > at - ahead * room && start < at + step + (1 + ahead) * room,
  };
}
