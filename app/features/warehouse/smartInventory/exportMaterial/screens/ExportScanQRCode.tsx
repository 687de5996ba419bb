import { useFetch } from '@/components/hooks/useFetch';
import { useParams } from '@/navigation/useParams';

import { isOf } from '../../documents/issueRule';
import { RollScanScreen } from '../../documents/RollScanScreen';
import type { RollToIssue } from '../../documents/types';
import { canSmartInventory } from '../../permissions';
import { texts } from '../../texts';
import {
  exportMaterialScanQRCode,
  getExportMaterialDetail,
  postAddTheKhoCuonVaoLenhCapNguyenLieu,
} from '../requests';
import { LenhCapNguyenLieuSlice } from '../slice';

/** Scans rolls for any line of an issue order. */
export default function ExportScanQRCode() {
  const { id_LenhCapNguyenLieu } = useParams<'ExportScanQRCode'>();
  const order = useFetch(getExportMaterialDetail({ id_LenhCapNguyenLieu }));
  const { listLenhCap_ChiTiet: lines, listLenhCap_TheKhoCuon } = order.data ?? {};
  const fits = lines && ((roll: RollToIssue) => lines.some(line => isOf(roll, line.id_NPL)));
  return (
    <RollScanScreen
      slice={LenhCapNguyenLieuSlice}
      title={texts.scanClothRoll}
      sheetTitle="Nhập số lượng xuất"
      dataSource={order}
      about={order.data?.result.so_LenhCap}
      count={listLenhCap_TheKhoCuon?.length}
      canSend={canSmartInventory}
      scan={exportMaterialScanQRCode}
      colourOf={roll => roll.color_Code}
      fits={fits}
      validate={rolls => (!fits || rolls.some(fits) ? undefined : 'NPL cây cuộn không có trong lệnh cấp')}
      closesRefused
      send={(rolls, onSuccess) =>
        postAddTheKhoCuonVaoLenhCapNguyenLieu(
          {
            id_LenhCapNguyenLieu,
            listTheKhoCuon: rolls.map(roll => ({ ...roll, id_LenhCapNguyenLieu })),
          },
          onSuccess,
        )
      }
    />
  );
}
