/*
 * Shows an export bill, the types it orders and the rolls issued for it. The cards filter the
 * rolls by type through `type`, which affects only what is displayed. Issuing is a separate path:
 * the scan button opens the picker, and the type chosen there goes with the bill's ID to the
 * scanning screen, whatever the filter says. Removing a roll asks first and then sends the IDs of
 * bill and roll.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { TakeOutButton } from '@/components/scan/TakeOutButton';
import type { SelectHandle } from '@/components/select/SelectModal';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { MaterialCard } from '../../documents/MaterialCard';
import { MaterialPicker } from '../../documents/MaterialPicker';
import { askToRemove } from '../removal';
import { listDetailExport, removeExport } from '../requests';
import { RollCard } from '../RollCard';
import { RollsHeading } from '../RollsHeading';
import { nameOf, takesRolls, totalOf } from '../rules';
import { CottonDiagramSlice } from '../slice';
import type { CottonExportDetail, OrderedType } from '../types';

/**
 * Dates on this screen show the day without the time, unlike those that go through `timeOf`.
 */
const dayOf = (day: string) => formatDate(day, 'DD/MM/YYYY');

/**
 * No placeholder is filled in here, so a value that is still missing shows as whatever the row
 * makes of it.
 */
const rowsOf = (bill: CottonExportDetail['detail']) => [
  { label: 'Phiếu xuất kho', value: bill.soPhieuXuatTP },
  { label: 'Tên loại vật tư', value: bill.tenLoaiVatTu },
  { label: 'Nhóm', value: bill.nhom },
  { label: 'Khách hàng', value: bill.tenKhachHang },
  { label: 'Chi nhánh đặt hàng', value: bill.tenChiNhanh },
  { label: 'Ghi chú', value: bill.ghiChu },
  { label: 'Ngày xác nhận', value: dayOf(bill.ngayXacNhan) },
  { label: 'Người xác nhận', value: bill.nguoiXacNhan },
  { label: 'Ngày thủ kho xác nhận', value: dayOf(bill.ngay_ThuKho_XacNhan) },
  { label: 'Thủ kho xác nhận', value: bill.thuKho_XacNhan },
  { label: 'Ngày xuất', value: dayOf(bill.ngayXuat) },
];

/**
 * The unit is added only if there is one: 'Bông' with 'kg' becomes 'Bông (kg)', with '' it stays
 * 'Bông'. The unit must be a text, as null would be joined on as the word 'null'.
 */
const pickerTexts = ({ tenLoaiVatTu, donViTinh, soDonHang, soLuong }: OrderedType) => [
  tenLoaiVatTu + (donViTinh && ` (${donViTinh})`),
  `Số đơn hàng: ${soDonHang}`,
  `Số lượng: ${soLuong}`,
];

/** An export bill: what it orders, and the rolls that are issued for it. */
export default function CottonExportDetailContainer() {
  const { id_XuatKho_ThanhPham } = useParams<'CottonExportDetailContainer'>();
  // The bill's state comes with this answer and governs the scan button: `takesRolls` shows it for
  // a `trangThai` of 3, but not for 4 or an undefined one.
  const of = useFetch(listDetailExport(id_XuatKho_ThanhPham));
  // The empty lists let the totals and counts below work before anything is loaded; `totalOf` of
  // no rolls is 0.
  const { detail, items = [], rolls = [] } = of.data ?? {};
  /** ID of the type whose rolls are shown; 0 for all. */
  const [type, setType] = useState(0);
  // The picker is opened by a call instead of a `visible` state, so the button reaches it through
  // this ref; the `?.` there covers the time before it is mounted.
  const picker = useRef<SelectHandle>(null);
  // Derived on each render, so it follows both a new answer and a new filter. With `type` 3 and
  // rolls of the types 3, 5 and 3, two are shown and the heading counts two. Pressing the chosen
  // card again sets 0, which is falsy and brings back all three.
  const shown = type ? rolls.filter(roll => roll.id_LoaiVatTu === type) : rolls;
  return (
    <DocumentScreen
      slice={CottonDiagramSlice}
      title={Strings.screens.cotton.cottonDetailExport}
      dataSource={of}
      rows={detail && rowsOf(detail)}
      heading={
        <>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.types}>
            {items.map(({ id_LoaiVatTu, tenLoaiVatTu, soLuong }, index) => (
              <MaterialCard
                key={index}
                strong={[tenLoaiVatTu]}
                // The second text is the total of the whole bill, not only of this type.
                texts={[`Nhập: ${soLuong}`, `Xuất: ${formatNumber(totalOf(rolls))}`]}
                tone={id_LoaiVatTu === type ? 'chosen' : 'white'}
                onPress={() => setType(id_LoaiVatTu === type ? 0 : id_LoaiVatTu)}
              />
            ))}
          </ScrollView>
          <RollsHeading count={shown.length} />
        </>
      }
      lines={shown}
      emptyText=""
      renderLine={({ item: roll }) => (
        <RollCard
          roll={roll}
          action={
            <TakeOutButton
              name={nameOf(roll)}
              onPress={() => void askToRemove(done => removeExport(id_XuatKho_ThanhPham, roll.id, done))}
            />
          }
        />
      )}
      decisions={[{ label: 'Quét QR', visible: takesRolls, open: () => picker.current?.showModal() }]}
    >
      <MaterialPicker
        ref={picker}
        title="Chọn loại vật tư"
        materials={items}
        textsOf={pickerTexts}
        onChoose={({ id_LoaiVatTu }) => navigate('ScanQRCodeExport', { id_XuatKho_ThanhPham, id_LoaiVatTu })}
      />
    </DocumentScreen>
  );
}

const styles = StyleSheet.create({ types: { gap: scaleSize(10), padding: scaleSize(10) } });
