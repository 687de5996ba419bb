import { Fragment, type ReactNode, useState } from 'react';

interface Props<Roll> {
  children: (roll: Roll | undefined, onNext: (roll: Roll) => void) => ReactNode;
}

/** Rolls are entered one after the other, each in a form of its own. */
export function RollByRoll<Roll>({ children }: Props<Roll>) {
  const [{ place, roll }, setRoll] = useState<{ place: number; roll?: Roll }>({ place: 0 });
  return <Fragment key={place}>{children(roll, next => setRoll({ place: place + 1, roll: next }))}</Fragment>;
}
