/*
 * Lets the user scan rolls for one material of a bill and send them together. It takes the bill
 * from the slice and hands the shared scan screen an action to load it, a test for fitting rolls
 * and a function that sends them.
 */
import { useRecord } from '@/components/documents/useRecord';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import { isOf } from '../../documents/issueRule';
import { RollScanScreen } from '../../documents/RollScanScreen';
import { canSmartInventory } from '../../permissions';
import { texts } from '../../texts';
import { getSupplyBill, postAddTheKhoCuonToSupplyBill, supplyBillScanQRCode } from '../actions';
import { SupplyBillSlice } from '../slice';

/** Puts rolls on one line of a supply bill. */
export default function SupplyScan() {
  const { id_PhieuXuatKho, id_Kho, id_NPL, id_NPL_Nhap } = useParams<'SupplyScanQRCode'>();
  const { phieuXuatKho, listPhieuXuat_TheKhoCuon } = useAppSelector(state => state.SupplyBillReducer);
  // Matches the held bill with the ID in the route. Without a match the count is 0, so the rolls
  // of another bill that is still in the store aren't counted here.
  const bill = useRecord(phieuXuatKho, id_PhieuXuatKho, held => held.id_PhieuXuatKho);
  return (
    <RollScanScreen
      slice={SupplyBillSlice}
      title={texts.scanClothRoll}
      sheetTitle="Nhập số lượng xuất"
      load={getSupplyBill({ id_PhieuXuatKho, id_Kho })}
      count={bill ? listPhieuXuat_TheKhoCuon.length : 0}
      canSend={canSmartInventory}
      scan={supplyBillScanQRCode}
      colourOf={roll => roll.tenMau_VatTu}
      fits={roll => isOf(roll, id_NPL)}
      send={(rolls, onSuccess) =>
        postAddTheKhoCuonToSupplyBill(
          {
            ...{ id_PhieuXuatKho, id_Kho, id_NPL, id_NPL_Nhap },
            listTheKhoCuon: rolls.map(roll => ({ ...roll, id_NPL_Nhap })),
          },
          onSuccess,
        )
      }
    />
  );
}
