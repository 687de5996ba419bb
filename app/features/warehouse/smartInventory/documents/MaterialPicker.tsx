import type { Ref } from 'react';

import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';

interface Props<Line> {
  ref: Ref<SelectHandle>;
  title: string;
  materials: readonly Line[];
  /** Texts of an option, each on its own line; missing ones are left out. */
  textsOf: (line: Line) => (string | undefined)[];
  onChoose: (line: Line) => void;
}

/** Asks for the material of a document that rolls will be scanned for. */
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
