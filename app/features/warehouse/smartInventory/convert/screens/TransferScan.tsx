/*
 * Scans rolls for a transfer note and posts them with the material they become, reading the note
 * from the store. `getBillConvertDetail` is handed over as `load`, while the selector gives the
 * held note and its rolls; the gathered rolls are checked with `fits`, and `send` adds
 * `id_NPL_Nhap` to each.
 */
import { useRecord } from '@/components/documents/useRecord';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import { isOf } from '../../documents/issueRule';
import { RollScanScreen } from '../../documents/RollScanScreen';
import type { RollToIssue } from '../../documents/types';
import { canConvertSmartInventory, canSmartInventory } from '../../permissions';
import { getBillConvertDetail, getPackingListItemWithQRCode, postListPackingListItem } from '../actions';
import { ConvertSlice } from '../slice';

/** Transfers whole rolls of one material. */
export default function TransferScan() {
  const { id_PhieuXuatKho, id_NPL, id_NPL_Nhap } = useParams<'KhoNL_ChuyenMa_ScanQRCode'>();
  const { phieuXuat, listPhieuXuat_TheKhoCuon } = useAppSelector(state => state.KhoNL_XuatChuyenMa_Reducer);
  // The store can hold another note than the route asks for, so the held one is matched by its ID.
  // While `note` is empty the count is 0, whatever rolls the state has.
  const note = useRecord(phieuXuat, id_PhieuXuatKho, held => held.id_PhieuXuatKho);
  const fits = (roll: RollToIssue) => isOf(roll, id_NPL);
  return (
    <RollScanScreen
      slice={ConvertSlice}
      title="Quét QRCode"
      sheetTitle="Nhập số lượng xuất chuyển"
      load={getBillConvertDetail({ id_PhieuXuatKho })}
      count={note ? listPhieuXuat_TheKhoCuon.length : 0}
      canScan={canSmartInventory}
      canSend={canConvertSmartInventory}
      scan={getPackingListItemWithQRCode}
      whole
      colourOf={roll => roll.tenMau_VatTu}
      fits={fits}
      refuse={rolls => (rolls.every(fits) ? undefined : 'Nguyên liệu xuất không hợp lệ!')}
      send={(rolls, onSuccess) =>
        postListPackingListItem(
          { id_PhieuXuatKho, listTheKhoCuon: rolls.map(roll => ({ ...roll, id_NPL_Nhap })) },
          onSuccess,
        )
      }
    />
  );
}
