import type { ComponentProps } from 'react';

import { usePersistedState } from '@/components/hooks/usePersistedState';
import { ChoiceField } from '@/components/select/ChoiceField';
import type { Entries } from '@/components/select/entries';
import { dialogs } from '@/notices/dialogs';
import { type ChosenId, isChosen } from '@/utils/chosenId';

import { texts } from './texts';
import type { KhoItem } from './types';

const none: KhoItem = { id_Kho: 0, ten_Kho: 'Chọn kho' };

/** Warehouse last chosen on any screen of the fabric rolls: `[kho, choose, ready]`. */
export const useWarehouse = () => usePersistedState('kho', none);

/** Text for an empty screen, if no warehouse is chosen; otherwise the default applies. */
export const emptyTextOf = ({ id_Kho }: Pick<KhoItem, 'id_Kho'>) => (id_Kho ? undefined : 'Chọn kho để xem');

/** Props for an empty paged list. If no warehouse is chosen it offers no reload, which wouldn't help. */
export const emptyOf = (kho: Pick<KhoItem, 'id_Kho'>) => {
  const emptyText = emptyTextOf(kho);
  return emptyText === undefined ? {} : { emptyText, nextStep: false as const };
};

/** Warehouse that goods are booked into. */
export type ChosenKho = ChosenId<number>;

/** Whether goods can be booked into this warehouse. If none is chosen, tells the user where to choose one. */
export function isWarehouseChosen(id_Kho: number): id_Kho is ChosenKho {
  const yes = isChosen(id_Kho);
  if (!yes)
    void dialogs.tell('Chưa chọn kho', 'Hãy quay lại danh sách, chọn kho rồi mở lại phiếu.', 'warning');
  return yes;
}

interface Props<Kho> extends Pick<ComponentProps<typeof ChoiceField>, 'renderField'> {
  value: Kho;
  onChange: (kho?: Kho) => void;
}

export const WarehouseField = <Kho extends KhoItem>({
  value,
  onChange,
  ...field
}: Props<Kho> & Entries<Kho>) => (
  <ChoiceField
    label={texts.kho}
    idOf={({ id_Kho }) => id_Kho}
    textOf={({ ten_Kho }) => ten_Kho}
    value={value.id_Kho ? value : undefined}
    placeholder={value.ten_Kho}
    onChange={onChange}
    onClear={() => onChange()}
    {...field}
  />
);
