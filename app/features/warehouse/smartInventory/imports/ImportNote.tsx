/*
 * Shows an import note with its materials and rolls, and lets the user filter, select, remove and
 * place those rolls. Pressing a material changes id_NPL, which is part of the request, while the
 * search text only filters what has been loaded. The selection has to outlive a change of
 * material, so the ticked rolls are copied to kept first and joined with the newly loaded ones for
 * useSelectMode. Rolls are placed from the whole selection, including those not on screen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { useSelectMode } from '@/components/lists/useSelectMode';
import { TickBox } from '@/components/rows/CheckRow';
import type { SignalledSlice } from '@/components/screens/SliceStatusOverlay';
import { Strings } from '@/i18n';
import type { Asking } from '@/store/requests';
import { scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { MaterialCard } from '../documents/MaterialCard';
import { type Removal, RollDocument } from '../documents/RollDocument';
import { canSmartInventory } from '../permissions';
import { texts } from '../texts';
import { idOfRoll } from '../types';
import { placeCards } from '../updateLocation/placeRolls';
import { isWarehouseChosen } from '../WarehouseField';
import { holds, isHidden } from './rules';
import type {
  ArrivedRoll,
  OpenNote,
  PhieuNhapDetail,
  PhieuNhapId,
  PhieuNhapQuery,
  PhieuNhapReply,
} from './types';

interface Props {
  slice: SignalledSlice;
  params: PhieuNhapId;
  load: Asking<[PhieuNhapQuery], PhieuNhapReply>;
  /** Undefined if rolls can't be removed from the note. */
  removal?: Removal<ArrivedRoll>;
  /** Opens the issued rolls that can be taken in. */
  onTakeIn: (note: OpenNote) => void;
}

/**
 * One shared array, so resetting kept to it when it is already empty gives React the same
 * reference and changes nothing.
 */
const noRolls: ArrivedRoll[] = [];

/**
 * Values may be undefined because ten_KhoNhap is optional in the reply.
 */
const fieldsOf = ({ result: note }: { result: PhieuNhapDetail }): [string, string | undefined][] => [
  ['Số phiếu nhập kho', note.so_PhieuNhapKho],
  ['Loại nhập kho', note.ten_LoaiNhapKho],
  ['Ngày nhập kho', formatDate(note.ngay_NhapKho, 'DD/MM/YYYY')],
  ['Khách hàng', note.tenKhachHang],
  ['Mã hàng', note.maHang],
  ['Kho nhập', note.ten_KhoNhap],
  ['Trạng thái', note.tenTrangThai],
];

/** Import note with the rolls that came in on it, which can be put on their location here. */
export function ImportNote({ slice, params, load, removal, onTakeIn }: Props) {
  // Applied with holds when the rolls are handed to RollDocument, and not sent to the server.
  // useSelectMode gets the unfiltered rolls, so a ticked roll that the search leaves out is still
  // selected.
  const { search, props } = useSearch('type');
  /** ID of the material whose rolls are shown; 0 for all. */
  const [id_NPL, setMaterial] = useState(0);
  // The answer is marked with the material it was requested for, as the reply itself doesn't say
  // so.
  const note = useFetch<PhieuNhapReply & { id_NPL: number }>(
    answer => load({ ...params, id_NPL }, read => answer({ ...read, id_NPL })),
    // Keeps the note visible while the rolls of another material are loading, as nothing else changes.
    { about: String(params.id_PhieuNhapKho) },
  );
  // False while the data still belong to the previous material: after a change from 0 to 7 the old
  // answer carries 0 until the new one arrives.
  const isRead = note.data?.id_NPL === id_NPL;
  // Null means that the rolls of this material aren't there yet, whereas an empty array means that
  // there are none.
  const rolls = note.data && isRead ? note.data.listPhieuNhap_TheKhoCuon : null;
  /** Rolls that were selected before another material was shown; they stay selected. */
  const [kept, setKept] = useState(noRolls);
  // While loading, all kept rolls stand in for the list. Once the answer is there, only those it
  // can't contain are added, so no roll is listed twice. With rolls of materials 5 and 7 kept and
  // 7 shown, those of 7 come from the answer and those of 5 from kept; with 0 shown, nothing is
  // added.
  const { on, chosen, isChosen, toggle, untick, entries } = useSelectMode(
    [...(rolls ?? noRolls), ...(isRead ? kept.filter(roll => isHidden(roll, id_NPL)) : kept)],
    idOfRoll,
  );
  // Saves the whole selection, including rolls kept from earlier changes, because chosen is drawn
  // from the joined list.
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
                // The entries act on the selection, so rolls carried over from other materials are
                // dropped before the entry's own action runs.
                setKept(noRolls);
                onPress();
              },
            }))}
          />
        ),
      }}
      dataSource={note}
      fields={fieldsOf}
      materials={note.data?.listPhieuNhap_ChiTiet}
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
          // The check also narrows id_Kho to ChosenKho, which OpenNote requires. A note opened
          // from a list of all warehouses has 0 here.
          open: () => {
            const { id_Kho } = params;
            if (isWarehouseChosen(id_Kho)) onTakeIn({ ...params, id_Kho });
          },
        },
      ]}
    >
      {on && note.data && (
        <FloatingButton
          label={texts.updateLocation}
          icon="location"
          onPress={() => placeCards(chosen, untick)}
          style={styles.place}
        />
      )}
    </RollDocument>
  );
}

// Keeps the floating button above the button bar.
const styles = StyleSheet.create({ place: { bottom: scaleSize(72) } });
