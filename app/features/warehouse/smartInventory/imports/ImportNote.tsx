import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useRecord } from '@/components/documents/useRecord';
import { useSearch } from '@/components/hooks/useSearch';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { useSelectMode } from '@/components/lists/useSelectMode';
import { TickBox } from '@/components/rows/CheckRow';
import type { SignalledSlice } from '@/components/screens/BusyAndError';
import { Strings } from '@/i18n';
import type { AppAction } from '@/store/createReducer';
import { scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { MaterialCard } from '../documents/MaterialCard';
import { type Removal, RollDocument } from '../documents/RollDocument';
import { canSmartInventory } from '../permissions';
import { texts } from '../texts';
import { idOfRoll, type TheKhoCuonItem } from '../types';
import { placeCards } from '../updateLocation/placeRolls';
import type { noNotes } from './held';
import { holds, isHidden } from './rules';
import type { PhieuNhapId, PhieuNhapItem, PhieuNhapQuery } from './types';

interface Props {
  slice: SignalledSlice;
  params: PhieuNhapId;
  held: typeof noNotes;
  load: (query: PhieuNhapQuery) => AppAction;
  /** Missing where rolls that came in stay on the note. */
  removal?: Removal<TheKhoCuonItem>;
  /** Opens the rolls that were issued and can come in. */
  onTakeIn: () => void;
}

const noRolls: TheKhoCuonItem[] = [];

const fieldsOf = (note: PhieuNhapItem): [string, string | undefined][] => [
  ['Số phiếu nhập kho', note.so_PhieuNhapKho],
  ['Loại nhập kho', note.ten_LoaiNhapKho],
  ['Ngày nhập kho', formatDate(note.ngay_NhapKho, 'DD/MM/YYYY')],
  ['Khách hàng', note.tenKhachHang],
  ['Mã hàng', note.maHang],
  ['Kho nhập', note.ten_KhoNhap],
  ['Trạng thái', note.tenTrangThai],
];

/** An import note with the rolls that came in on it; from here they go on to their location. */
export function ImportNote({ slice, params, held, load, removal, onTakeIn }: Props) {
  const { search, props } = useSearch('type');
  /** The material whose rolls are shown; 0 for all. */
  const [id_NPL, setMaterial] = useState(0);
  const note = useRecord(held.phieuNhap, params.id_PhieuNhapKho, ({ id_PhieuNhapKho }) => id_PhieuNhapKho);
  const isRead = held.id_NPL === id_NPL;
  const rolls = note && isRead ? held.listPhieuNhap_TheKhoCuon : null;
  /** Chosen before another material was shown: they stay so. */
  const [kept, setKept] = useState(noRolls);
  const { on, chosen, isChosen, toggle, entries } = useSelectMode(
    [...(rolls ?? noRolls), ...(isRead ? kept.filter(roll => isHidden(roll, id_NPL)) : kept)],
    idOfRoll,
  );
  const show = (material: number) => {
    setKept(chosen);
    setMaterial(material);
  };

  return (
    <RollDocument
      slice={slice}
      title={texts.listImportRemmant}
      search={{
        ...props,
        placeHolder: Strings.common.buttonSearch,
        navRight: (
          <HeaderMenu
            entries={entries.map(({ text, onPress }) => ({
              text,
              onPress: () => {
                setKept(noRolls);
                onPress();
              },
            }))}
          />
        ),
      }}
      record={note}
      load={load({ ...params, id_NPL })}
      fields={fieldsOf}
      materials={held.listPhieuNhap_ChiTiet}
      renderMaterial={line => (
        <MaterialCard
          strong={[line.maHang, line.tenChungLoaiVatTu]}
          texts={[
            line.tenMau_VatTu,
            `Số lượng: ${formatNumber(line.soLuong_NhapKho)}`,
            `Đã nhập: ${formatNumber(line.soLuong_DaNhap)}`,
          ]}
          tone={line.id_NPL === id_NPL ? 'chosen' : 'white'}
          onPress={() => show(line.id_NPL === id_NPL ? 0 : line.id_NPL)}
        />
      )}
      rolls={rolls && rolls.filter(roll => holds(roll, search))}
      quantityOf={roll => roll.soLuong_Nhap}
      onPressRoll={on ? toggle : undefined}
      renderLeftItem={on ? roll => <TickBox ticked={isChosen(roll)} /> : undefined}
      removal={removal}
      decisions={[
        {
          label: 'Xem danh sách cây cuộn đã xuất',
          disabled: () => !canSmartInventory(),
          open: onTakeIn,
        },
      ]}
    >
      {on && note && (
        <FloatingButton
          label={texts.updateLocation}
          icon="location"
          onPress={() => placeCards(chosen)}
          style={styles.place}
        />
      )}
    </RollDocument>
  );
}

// Above the button at the foot.
const styles = StyleSheet.create({ place: { bottom: scaleSize(72) } });
