import { type ReactNode, useState } from 'react';

import { SlideUpModal } from '@/components/layers/SlideUpModal';

import { ExampleNote } from './TaskScreen';

type Change<Draft> = (fields: Partial<Draft> | ((held: Draft) => Partial<Draft>)) => void;

interface Props<Draft> {
  modalVisible: boolean;
  title: string;
  /** The button that hands over what was entered. */
  titleRight?: string;
  /** What each opening starts from. */
  initial: Draft;
  onClose: () => void;
  onSave?: (draft: Draft) => void;
  children: (draft: Draft, change: Change<Draft>) => ReactNode;
}

/** A form that covers the screen and starts anew whenever it opens. */
export function TaskFormModal<Draft extends object>({
  modalVisible,
  title,
  titleRight,
  initial,
  onClose,
  onSave,
  children,
}: Props<Draft>) {
  const [opening, setOpening] = useState({ modalVisible, draft: initial });
  if (opening.modalVisible !== modalVisible) setOpening({ modalVisible, draft: initial });
  const change: Change<Draft> = fields =>
    setOpening(({ draft, ...held }) => ({
      ...held,
      draft: { ...draft, ...(typeof fields === 'function' ? fields(draft) : fields) },
    }));
  return (
    <SlideUpModal
      modalVisible={modalVisible}
      title={title}
      titleRight={titleRight}
      onExitModal={onClose}
      onSaveModal={() => {
        onClose();
        onSave?.(opening.draft);
      }}
      childComponent={
        <>
          <ExampleNote />
          {children(opening.draft, change)}
        </>
      }
    />
  );
}
