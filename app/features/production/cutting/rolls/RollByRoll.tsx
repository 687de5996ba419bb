import { Fragment, type ReactNode, use, useState, useSyncExternalStore } from 'react';

import type { Draft } from '@/components/unsaved/drafts';
import { UnsavedTracker, UnsavedTrackerContext } from '@/components/unsaved/unsavedTracker';
import { useFormDraft, useKeepDraft } from '@/components/unsaved/useFormDraft';

interface Props<Roll> {
  /** Roll that the screen was opened for. Drafts of rolls scanned after it are restored by scanning them again. */
  opened?: Roll;
  /** `onStored` has to be called once the roll is saved: drafts of later changes are restored from the list. */
  children: (roll: Roll | undefined, onNext: (roll: Roll) => void, onStored: () => void) => ReactNode;
}

const none = new UnsavedTracker();

/** Rolls are entered one after the other, each in a form of its own. */
export function RollByRoll<Roll>({ opened, children }: Props<Roll>) {
  const { found, place: keptAt } = useFormDraft<Draft & { roll: Roll }>('roll', opened && null);
  const [{ index, roll }, setRoll] = useState<{ index: number; roll?: Roll }>({
    index: 0,
    roll: opened,
    ...(found && { roll: found.roll }),
  });
  const [stored, setStored] = useState<Roll>();
  // Keeps the roll along with the draft, as the form restores a draft only for the same roll.
  const holder = use(UnsavedTrackerContext) ?? none;
  const isEntered = useSyncExternalStore(holder.subscribe, () => holder.holds() || !!holder.doubted());
  useKeepDraft<Draft & { roll: Roll }>(keptAt, () => ({
    entered: roll && roll !== stored && isEntered ? { roll } : undefined,
  }));
  return (
    <Fragment key={index}>
      {children(
        roll,
        next => setRoll({ index: index + 1, roll: next }),
        () => setStored(roll),
      )}
    </Fragment>
  );
}
