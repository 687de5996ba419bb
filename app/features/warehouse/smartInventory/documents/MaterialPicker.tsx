import type { Ref } from 'react';

import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';

interface Props<Line> {
  ref: Ref<SelectHandle>;
  title: string;
  materials: readonly Line[];
  /** What an entry says, each on a line of its own; what is missing is left out. */
  textsOf: (line: Line) => (string | undefined)[];
  onChoose: (line: Line) => void;
}

/** Asks for which material of a document rolls will be scanned. */
export const MaterialPicker = <Line,>({ ref, title, materials, textsOf, onChoose }: Props<Line>) => (
  <SelectModal
    ref={ref}
    title={title}
    items={materials}
    renderItemText={line => textsOf(line).filter(Boolean).join('\n')}
    selectedItems={[]}
    checkSelected={() => false}
    onSelected={(_, line) => onChoose(line)}
  />
);
