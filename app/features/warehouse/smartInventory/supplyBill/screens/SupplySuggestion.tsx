/*
 * Suggests rolls in stock for one material of a bill and adds the selected ones to it. The route
 * brings the line as it was when the screen was opened, while the fetched bill supplies the newest
 * issued quantity.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import { SuggestionScreen } from '../../documents/SuggestionScreen';
import { texts } from '../../texts';
import { getListSupplySuggesstion, getSupplyBill, postAddTheKhoCuonToSupplyBill } from '../requests';
import { SupplyBillSlice } from '../slice';

export default function SupplySuggestion() {
  // `line` collects the remaining params, such as the colour and the quantities. It serves as
  // fallback until the bill is there: opened with 40 of 180 issued, the screen shows 40, and 70
  // once the fetched line says so.
  const { id_PhieuXuatKho, id_Kho, id_NPL, id_NPL_Nhap, ...line } = useParams<'SupplySuggestion'>();
  const bill = useFetch(getSupplyBill({ id_PhieuXuatKho, id_Kho }));
  // Compares both IDs, as a bill can have the same material in two lines.
  const newest =
    bill.data?.listPhieuXuat_ChiTiet.find(
      other => other.id_NPL === id_NPL && other.id_NPL_Nhap === id_NPL_Nhap,
    ) ?? line;
  // `useAppSelector` is called inside the JSX, so no early return may be put before this one.
  return (
    <SuggestionScreen
      slice={SupplyBillSlice}
      held={useAppSelector(state => state.SupplyBillReducer.listTheKhoCuon_Suggest)}
      ask={getListSupplySuggesstion}
      of={{ id_Kho, id_NPL }}
      searches="type"
      placeHolder={texts.searchMaHang}
      colour={line.tenMau_VatTu}
      asked={line.soLuong_LenhXuat}
      issued={newest.soLuong_DaXuat}
      addLabel={texts.addToExport}
      refusal={['Cảnh báo', 'Tài khoản chưa được phân quyền']}
      add={(rolls, onSuccess) =>
        postAddTheKhoCuonToSupplyBill(
          { id_PhieuXuatKho, listTheKhoCuon: rolls.map(roll => ({ ...roll, id_NPL_Nhap })) },
          onSuccess,
        )
      }
    />
  );
}
