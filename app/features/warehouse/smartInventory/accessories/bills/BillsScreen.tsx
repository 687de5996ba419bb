/*
 * Lists the bills of one warehouse page by page, with a search, a choice of warehouse and optional
 * status tabs. The three filters form the query, which `PagedListScreen` passes to `ask`; the
 * bills come back through the `bills` prop. What differs between kinds of bill, such as their ID,
 * texts and target screen, is supplied by the caller.
 */
import { type ComponentProps, useState } from 'react';

import { useKeptSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import type { SignalledSlice } from '@/components/screens/SliceStatusOverlay';
import type { AppAction } from '@/store/createReducer';
import { AppColors, scaleSize } from '@/theme';

import { emptyOf, WarehouseField } from '../../WarehouseField';
import type { KhoPL } from '../types';
import { useAccessoryWarehouse } from '../warehouse';
import type { BillQuery, HeldBills } from './types';

interface Props<Bill> extends HeldBills<Bill> {
  slice: SignalledSlice;
  title: string;
  /**
   * Builds the action that reads bills; `loadMore` tells a further page from a fresh start.
   */
  ask: (query: BillQuery, loadMore: boolean) => AppAction;
  /** Tabs that filter the bills by status; the first one is selected at first. */
  tabs?: { id: number; name: string }[];
  idOf: (bill: Bill) => number;
  describe: (
    bill: Bill,
  ) => Pick<ComponentProps<typeof InfoListItem>, 'title' | 'description' | 'topRight' | 'bottomRight'>;
  /**
   * Also gets the warehouse selected at that moment, so the opened screen can work with it.
   */
  onOpen: (bill: Bill, kho: KhoPL) => void;
}

/** Bills on which accessories leave a warehouse or come into it. */
export function BillsScreen<Bill>({
  slice,
  title,
  bills,
  listKho,
  ask,
  tabs,
  idOf,
  describe,
  onOpen,
}: Props<Bill>) {
  const [kho, setKho, ready] = useAccessoryWarehouse();
  // `tabs`, if given, needs at least one entry, as the first one's ID is the initial status.
  // Without tabs the status stays undefined.
  const [status, setStatus] = useState(tabs?.[0].id);
  const { search, props } = useKeptSearch();
  const { id_Kho } = kho;
  // There is no query until `ready` is true. A warehouse ID of 0 still makes a query; `emptyOf`
  // then supplies the text that asks for a warehouse.
  return (
    <PagedListScreen
      slice={slice}
      title={title}
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      filters={
        <>
          <WarehouseField items={listKho} value={kho} onChange={setKho} />
          {tabs && <SegmentedHeader listItem={tabs} value={status} onSelectedItem={setStatus} />}
        </>
      }
      query={ready ? { id_Kho, search, status } : undefined}
      held={bills}
      ask={ask}
      idOf={idOf}
      {...emptyOf(kho)}
      renderItem={({ item }) => (
        <InfoListItem
          leftIcon={<Icon name="reader-outline" size={scaleSize(24)} color={AppColors.primary} />}
          {...describe(item)}
          onPress={() => onOpen(item, kho)}
        />
      )}
    />
  );
}
