/*
 * Shows one line of an order or bill: the accessory with its issued and requested quantity, then
 * the items issued for it. The details and the requested quantity come in as props, while the
 * issued quantity is summed from the items in `dataSource`, so it follows each reload. The
 * suggestion covers the material `id_NPL` in the warehouse that `useAccessoryWarehouse` holds.
 */
import type { ComponentProps } from 'react';

import { Icon } from '@/components/icons/Icon';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { AppColors, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { useAccessoryWarehouse } from '../warehouse';
import { type Exported, ExportedItems } from './ExportedItems';
import { totalOf } from './rules';
import { useSuggestion } from './useSuggestion';

interface Props<R extends Exported> extends Pick<
  ComponentProps<typeof ExportedItems<R>>,
  'title' | 'dataSource' | 'onScan'
> {
  icon: string;
  id_NPL: number;
  name: string;
  /** Further details of the accessory; empty ones are left out. */
  texts: (string | false | null | undefined)[];
  /**
   * Requested quantity, the second number in the corner: 120 issued of 500 with the unit "Cái"
   * reads "120/500 (Cái)".
   */
  asked: number;
  unit?: string;
  note?: string;
}

/** Line of an order or bill: the accessory, its issued quantity and the issued items. */
export function LineScreen<R extends Exported>({
  dataSource,
  icon,
  id_NPL,
  name,
  texts,
  asked,
  unit,
  note,
  ...screen
}: Props<R>) {
  // Unlike `BillScreen`, which gets the warehouse as a prop, this screen reads it from the shared
  // hook.
  const [{ id_Kho }] = useAccessoryWarehouse();
  const { suggest, suggestion } = useSuggestion();
  // Stays undefined until the items are loaded, which the corner shows as a dash, so that "not
  // known yet" differs from a total of 0.
  const issued = dataSource.data && totalOf(dataSource.data.listXuatKho_ItemDetai);
  return (
    <ExportedItems
      {...screen}
      about={name}
      dataSource={dataSource}
      name="Danh sách item xuất kho"
      onSuggest={() => suggest(id_Kho, id_NPL)}
      heading={
        <InfoListItem
          leftIcon={<Icon name={icon} size={scaleSize(26)} color={AppColors.primary} />}
          title={name}
          description={texts.filter(Boolean).join('\n')}
          topRight={`${issued === undefined ? '–' : formatNumber(issued)}/${formatNumber(asked) || 0}${unit ? ` (${unit})` : ''}`}
          bottomRight={note}
        />
      }
    >
      {suggestion}
    </ExportedItems>
  );
}
