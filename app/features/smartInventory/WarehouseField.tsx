import type { ComponentProps } from 'react';

import { useStoredChoice } from '@/components/hooks/useStoredChoice';
import { ChoiceField } from '@/components/select/ChoiceField';
import { type Told } from '@/utils/common';

import { texts } from './texts';
import type { KhoItem } from './types';

const none: KhoItem = { id_Kho: 0, ten_Kho: 'Chọn kho' };

/** The warehouse last chosen on any screen of the fabric rolls: `[kho, choose, ready]`. */
export const useWarehouse = () => useStoredChoice('kho', none);

/** What an empty screen says: without a warehouse it isn't the stock that is missing. */
export const emptyTextOf = ({ id_Kho }: Pick<KhoItem, 'id_Kho'>) => (id_Kho ? undefined : 'Chọn kho để xem');

interface Props extends Pick<ComponentProps<typeof ChoiceField>, 'renderField'> {
  /** They come with the list. */
  warehouses: Told<KhoItem>;
  value: KhoItem;
  onChange: (kho: KhoItem) => void;
}

export const WarehouseField = ({ warehouses, ...field }: Props) => (
  <ChoiceField
    label={texts.kho}
    items={warehouses}
    idOf={({ id_Kho }) => id_Kho}
    textOf={({ ten_Kho }) => ten_Kho}
    {...field}
  />
);
