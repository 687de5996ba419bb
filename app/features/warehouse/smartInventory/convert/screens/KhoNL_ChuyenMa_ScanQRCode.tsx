/*
 * Gathers rolls by QR code for one transfer note and posts them with the material they turn into.
 * The route names the note, the material that leaves (`id_NPL`) and the one that comes back
 * (`id_NPL_Nhap`). A code goes through `scan`, the roll found is compared with `id_NPL` by `fits`,
 * and `send` adds `id_NPL_Nhap` to the rolls before posting them.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';

import { isOf } from '../../documents/issueRule';
import { RollScanScreen } from '../../documents/RollScanScreen';
import type { CodeQuery, RollToIssue } from '../../documents/types';
import { canConvertSmartInventory, canSmartInventory } from '../../permissions';
import { getBillConvertDetail, getPackingListItemWithQRCode, postListPackingListItem } from '../requests';
import { ConvertSlice } from '../slice';

const REFUSED = 'QR Code không hợp lệ hoặc chưa được tạo phiếu nhập kho';

/** Finds the roll with a code. The quantity to transfer is its whole stock. */
const scan = (code: CodeQuery, onSuccess: (rolls: { result: RollToIssue[] }) => void) =>
  getPackingListItemWithQRCode(code, found => {
    // A code of another type ends in the dialog without a call of `onSuccess`, so the screen gets
    // no roll from it. A roll with a stock of 35 goes on with `soLuong_Xuat` 35.
    if (found.type !== 'the_kho_cuon') void dialogs.tell('Lỗi xuất kho', REFUSED, 'error');
    else onSuccess({ result: found.result.map(roll => ({ ...roll, soLuong_Xuat: roll.soLuong_Ton })) });
  });

/** Scans rolls of one material and transfers them as a whole. */
export default function KhoNL_ChuyenMa_ScanQRCode() {
  const { id_PhieuXuatKho, id_NPL, id_NPL_Nhap } = useParams<'KhoNL_ChuyenMa_ScanQRCode'>();
  const note = useFetch(getBillConvertDetail({ id_PhieuXuatKho }));
  const fits = (roll: RollToIssue) => isOf(roll, id_NPL);
  // `validate` runs `fits` over the whole list; undefined means that there is nothing to object
  // to.
  return (
    <RollScanScreen
      slice={ConvertSlice}
      title="Quét QRCode"
      sheetTitle="Nhập số lượng xuất chuyển"
      dataSource={note}
      about={note.data?.result.so_PhieuXuatKho}
      count={note.data?.listPhieuXuat_TheKhoCuon.length}
      canScan={canSmartInventory}
      canSend={canConvertSmartInventory}
      scan={scan}
      whole
      colourOf={roll => roll.tenMau_VatTu}
      fits={fits}
      validate={rolls => (rolls.every(fits) ? undefined : 'Nguyên liệu xuất không hợp lệ!')}
      send={(rolls, onSuccess) =>
        postListPackingListItem(
          { id_PhieuXuatKho, listTheKhoCuon: rolls.map(roll => ({ ...roll, id_NPL_Nhap })) },
          onSuccess,
        )
      }
    />
  );
}
