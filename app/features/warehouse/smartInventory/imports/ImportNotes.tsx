/*
 * Lists import notes by warehouse, status and search text, for whichever kind of note the caller
 * supplies the state and request. The three filters form the query of PagedListScreen, which loads
 * further pages through ask and shows the notes held in the store. Opening a note passes on the
 * warehouse filter along with the note's ID, as the next screen needs it for taking in rolls.
 */
import { useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import type { SignalledSlice } from '@/components/screens/SliceStatusOverlay';
import { Strings } from '@/i18n';
import type { AppAction } from '@/store/createReducer';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';

import { useWarehouse, WarehouseField } from '../WarehouseField';
import type { noNotes } from './held';
import { type PhieuNhapFilter, type PhieuNhapId, type PhieuNhapItem, statusTabs } from './types';

const idOf = (note: PhieuNhapItem) => note.id_PhieuNhapKho;

interface Props {
  slice: SignalledSlice;
  title: string;
  /**
   * Just the two lists read here, so a slice with further fields, such as the returnable rolls,
   * fits as well.
   */
  held: Pick<typeof noNotes, 'listPhieuNhap' | 'listKho'>;
  ask: (filter: PhieuNhapFilter, loadMore: boolean) => AppAction;
  descriptionOf: (note: PhieuNhapItem) => string;
  onOpen: (note: PhieuNhapId) => void;
}

/** The import notes of a warehouse. */
export function ImportNotes({ slice, title, held, ask, descriptionOf, onOpen }: Props) {
  // The query stays undefined until ready is true, so no list is requested for a warehouse that
  // isn't settled yet.
  const [kho, setKho, ready] = useWarehouse();
  // Starts on the first tab, whose ID is 0. The same ID sets the tone of the rows: 5 gives done,
  // and 0 gives waits.
  const [trangThai, setTrangThai] = useState(statusTabs[0].id);
  const { search, props } = useSearch('type');
  const { id_Kho } = kho;
  return (
    <PagedListScreen
      slice={slice}
      title={title}
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      filters={
        <>
          <WarehouseField items={held.listKho} value={kho} onChange={setKho} />
          <SegmentedHeader listItem={statusTabs} value={trangThai} onSelectedItem={setTrangThai} />
        </>
      }
      query={ready ? { id_Kho, trangThai, search } : undefined}
      held={held.listPhieuNhap}
      ask={ask}
      endless
      idOf={idOf}
      renderItem={({ item }) => (
        <InfoListItem
          leftIcon={<Icon name="document-text-outline" size={28} color={AppColors.orange} />}
          title={item.so_PhieuNhapKho}
          description={descriptionOf(item)}
          topRight={item.tenKhachHang}
          state={{ name: item.tenTrangThai, tone: trangThai === 5 ? 'done' : 'waits' }}
          bottomRight={formatDate(item.ngay_NhapKho, 'DD/MM/YYYY')}
          onPress={() => onOpen({ id_PhieuNhapKho: idOf(item), id_Kho })}
        />
      )}
    />
  );
}
