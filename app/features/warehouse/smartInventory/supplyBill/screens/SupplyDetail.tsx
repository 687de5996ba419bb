/*
 * Shows one supply bill with its header, the requested materials and the rolls issued so far. The
 * bill is fetched by the route params, and all three parts are drawn from that one reply. From
 * here rolls can be removed, or added in two ways: pressing a material opens the suggestions for
 * it, while the scan button first asks for the material in a picker. The line's quantities are
 * renamed for the shared material card, so `soLuong_LenhXuat` becomes the requested amount and
 * `soLuong_DaXuat` the issued one.
 */
import { useRef } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import type { SelectHandle } from '@/components/select/SelectModal';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { ifMayIssue, issueRemoval } from '../../documents/issuing';
import { MaterialRequestItem } from '../../documents/MaterialCard';
import { MaterialPicker } from '../../documents/MaterialPicker';
import { RollDocument } from '../../documents/RollDocument';
import { issuedOf, totalIssued } from '../../documents/totals';
import { canSmartInventory } from '../../permissions';
import { texts } from '../../texts';
import { isWarehouseChosen } from '../../WarehouseField';
import { deletePhieuXuatTheKhoCuon, getSupplyBill } from '../requests';
import { SupplyBillSlice } from '../slice';

/**
 * `send` comes after the spread, so this bill's delete action applies whatever `issueRemoval`
 * holds.
 */
const removal = { ...issueRemoval, send: deletePhieuXuatTheKhoCuon };

export default function SupplyDetail() {
  const params = useParams<'SupplyDetail'>();
  const bill = useFetch(getSupplyBill(params));
  // The materials default to an empty list because the card list and the picker use them before
  // the bill has arrived. The rolls stay undefined until then.
  const { listPhieuXuat_ChiTiet = [], listPhieuXuat_TheKhoCuon } = bill.data ?? {};
  const picker = useRef<SelectHandle>(null);
  return (
    <RollDocument
      slice={SupplyBillSlice}
      title={texts.chiTietPXVT}
      dataSource={bill}
      fields={({ result: held, listPhieuXuat_TheKhoCuon: rolls }) => [
        ['Số phiếu xuất', held.so_PhieuXuatKho],
        ['Ngày xuất kho', formatDate(held.ngay_XuatKho, 'DD/MM/YYYY')],
        ['Loại phiếu xuất NPL', held.ten_LoaiXuatKho],
        ['Khách hàng', held.tenKhachHang],
        ['Mã hàng', held.maHang],
        ['Kho xuất', held.ten_KhoXuat],
        ['Kho nhập', held.ten_KhoNhap],
        ['Số lượng', formatNumber(totalIssued(rolls))],
        ['Người lập', held.tenDayDu_Lap],
        ['Ghi chú', held.ghiChu],
      ]}
      materials={listPhieuXuat_ChiTiet}
      renderMaterial={line => (
        <MaterialRequestItem
          {...line}
          soLuong_YeuCauCap={line.soLuong_LenhXuat}
          soLuong_XuatTheoCuon={line.soLuong_DaXuat}
          onPress={() => ifMayIssue(() => navigate('SupplySuggestion', { ...line, ...params }))}
        />
      )}
      rolls={listPhieuXuat_TheKhoCuon}
      quantityOf={issuedOf}
      marksStrangers
      removal={removal}
      decisions={[
        {
          label: texts.scanClothRoll,
          // A function, so the right is checked when the button's state is asked for, not once
          // when the array is built.
          disabled: () => !canSmartInventory(),
          // The ref is null while the picker isn't mounted, in which case nothing opens.
          open: () => picker.current?.showModal(),
        },
      ]}
    >
      <MaterialPicker
        ref={picker}
        title="Chọn nguyên phụ liệu"
        materials={listPhieuXuat_ChiTiet}
        textsOf={line => [line.maHang, line.tenChungLoaiVatTu, line.tenMau_VatTu, line.tenCo_VatTu]}
        onChoose={({ id_NPL, id_NPL_Nhap }) => {
          const { id_PhieuXuatKho, id_Kho } = params;
          // The check also narrows `id_Kho` to the `ChosenKho` that the scan route requires. The
          // bill list may have passed 0, which stands for all warehouses.
          if (isWarehouseChosen(id_Kho))
            navigate('SupplyScanQRCode', { id_PhieuXuatKho, id_Kho, id_NPL, id_NPL_Nhap });
        }}
      />
    </RollDocument>
  );
}
