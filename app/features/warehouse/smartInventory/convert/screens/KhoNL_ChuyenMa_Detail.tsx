/*
 * Shows one transfer note with its materials and rolls, and leads to scanning rolls for one of the
 * materials. `RollDocument` gets the fetched note, the texts to show and the rules for removing a
 * roll. The button at the bottom opens the picker, and the line chosen there goes through
 * `scanFor` to the scan screen. Scanning and removing both depend on `canConvertSmartInventory`.
 */
import { useRef } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import type { SelectHandle } from '@/components/select/SelectModal';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { MaterialCard } from '../../documents/MaterialCard';
import { MaterialPicker } from '../../documents/MaterialPicker';
import { type Removal, RollDocument } from '../../documents/RollDocument';
import { issuedOf } from '../../documents/totals';
import { canConvertSmartInventory } from '../../permissions';
import { deletePackingListItemDetail, getBillConvertDetail } from '../requests';
import { ConvertSlice } from '../slice';
import type { PhieuXuatChiTietItem, TransferredRoll } from '../types';

/**
 * Needs nothing from the component, as `send` takes the ID of the note from the roll itself.
 */
const removal: Removal<TransferredRoll> = {
  allowed: canConvertSmartInventory,
  refusal: ['Lỗi', 'Vui lòng chỉnh sửa xuất chuyển mã trên PM ERP'],
  question: ['Cảnh báo', 'Bạn muốn xóa cây vải?', 'Xóa', 'Hủy bỏ'],
  send: deletePackingListItemDetail,
};

/** Texts of a line: the issued item, the received one and the kind of material. */
const wayOf = (line: PhieuXuatChiTietItem) => [
  line.maHang && `Xuất: ${line.maHang}`,
  line.maHang_Nhap && `Nhập: ${line.maHang_Nhap}`,
  line.tenChungLoaiVatTu,
];

/**
 * Passes the whole line on as route parameters, so the scan screen has its materials and
 * quantities from the start.
 */
function scanFor(line: PhieuXuatChiTietItem) {
  // The permission is checked after the choice: without it the picker still opens, and the refusal
  // is told once a line is chosen.
  if (canConvertSmartInventory()) navigate('KhoNL_ChuyenMa_ScanQRCode', line);
  else void dialogs.tell('Lỗi', 'Tài khoản chưa được phân quyền', 'error');
}

export default function KhoNL_ChuyenMa_Detail() {
  const { id_PhieuXuatKho } = useParams<'KhoNL_ChuyenMa_Detail'>();
  const note = useFetch(getBillConvertDetail({ id_PhieuXuatKho }));
  // The lines fall back to an empty list, which keeps the scan button disabled until the note has
  // arrived, and also for a note without lines. The rolls have no such default and stay undefined
  // until then.
  const { listPhieuXuat_ChiTiet = [], listPhieuXuat_TheKhoCuon } = note.data ?? {};
  // Handle by which the button opens the picker; it is null until the picker is mounted, hence the
  // `?.` in the call.
  const picker = useRef<SelectHandle>(null);
  return (
    <RollDocument
      slice={ConvertSlice}
      title="Chi tiết phiếu xuất chuyển"
      dataSource={note}
      fields={({ result: held }) => [
        ['Số phiếu xuất', held.so_PhieuXuatKho],
        ['Khách hàng', held.tenKhachHang],
        ['Mã hàng', held.maHang.replaceAll(', ', '\n')],
        ['Loại xuất kho', held.ten_LoaiXuatKho],
        ['Kho xuất', held.ten_KhoXuat],
        ['Ngày xuất', formatDate(held.ngay_XuatKho, 'DD/MM/YYYY')],
        ['Người lập', held.tenDayDu_Lap],
      ]}
      materials={listPhieuXuat_ChiTiet}
      renderMaterial={line => (
        <MaterialCard
          tone="blue"
          strong={wayOf(line)}
          texts={[
            line.tenMau_VatTu,
            line.tenCo_VatTu,
            `Số lượng: ${formatNumber(line.soLuong_Xuat)}`,
            `Đã xuất: ${formatNumber(line.soLuong_DaXuat)}`,
          ]}
        />
      )}
      rolls={listPhieuXuat_TheKhoCuon}
      quantityOf={issuedOf}
      marksStrangers
      removal={removal}
      decisions={[
        {
          label: 'Quét QR Code',
          disabled: () => !listPhieuXuat_ChiTiet.length,
          open: () => picker.current?.showModal(),
        },
      ]}
    >
      <MaterialPicker
        ref={picker}
        title="Chọn nguyên liệu"
        materials={listPhieuXuat_ChiTiet}
        textsOf={line => [...wayOf(line), line.tenMau_VatTu, line.tenCo_VatTu]}
        onChoose={scanFor}
      />
    </RollDocument>
  );
}
