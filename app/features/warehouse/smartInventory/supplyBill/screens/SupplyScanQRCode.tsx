/*
 * Fetches the bill, then lets the shared scan screen collect rolls for one of its materials. A
 * scanned roll is tested against the material's `id_NPL`, and the accepted rolls are posted
 * together with the IDs from the route.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';

import { isOf } from '../../documents/issueRule';
import { RollScanScreen } from '../../documents/RollScanScreen';
import { canSmartInventory } from '../../permissions';
import { texts } from '../../texts';
import { getSupplyBill, postAddTheKhoCuonToSupplyBill, supplyBillScanQRCode } from '../requests';
import { SupplyBillSlice } from '../slice';

/** Scans rolls for one line of a supply bill. */
export default function SupplyScanQRCode() {
  // `id_NPL_Nhap` comes from the bill's line, not from the scanned roll, so it is copied onto each
  // roll before sending.
  const { id_PhieuXuatKho, id_Kho, id_NPL, id_NPL_Nhap } = useParams<'SupplyScanQRCode'>();
  // Number and roll count stay undefined until the bill has arrived.
  const bill = useFetch(getSupplyBill({ id_PhieuXuatKho, id_Kho }));
  return (
    <RollScanScreen
      slice={SupplyBillSlice}
      title={texts.scanClothRoll}
      sheetTitle="Nhập số lượng xuất"
      dataSource={bill}
      about={bill.data?.result.so_PhieuXuatKho}
      count={bill.data?.listPhieuXuat_TheKhoCuon.length}
      canSend={canSmartInventory}
      scan={supplyBillScanQRCode}
      colourOf={roll => roll.tenMau_VatTu}
      fits={roll => isOf(roll, id_NPL)}
      send={(rolls, onSuccess) =>
        postAddTheKhoCuonToSupplyBill(
          {
            id_PhieuXuatKho,
            id_Kho,
            id_NPL,
            id_NPL_Nhap,
            listTheKhoCuon: rolls.map(roll => ({ ...roll, id_NPL_Nhap })),
          },
          onSuccess,
        )
      }
    />
  );
}
