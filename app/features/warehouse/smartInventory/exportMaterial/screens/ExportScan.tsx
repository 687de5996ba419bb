import { useRecord } from '@/components/documents/useRecord';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { asList } from '@/utils/common';

import { isOf } from '../../documents/issueRule';
import { RollScanScreen } from '../../documents/RollScanScreen';
import type { RollToIssue } from '../../documents/types';
import { canSmartInventory } from '../../permissions';
import { texts } from '../../texts';
import {
  exportMaterialScanQRCode,
  getExportMaterialDetail,
  postAddTheKhoCuonVaoLenhCapNguyenLieu,
} from '../actions';
import { LenhCapNguyenLieuSlice } from '../slice';

/** Puts rolls on an issue order, whichever of its lines they are for. */
export default function ExportScan() {
  const { id_LenhCapNguyenLieu } = useParams<'ExportScanQRCode'>();
  const { lenhCapNguyenLieu, listLenhCap_ChiTiet, listLenhCap_TheKhoCuon } = useAppSelector(
    state => state.LenhCapNguyenLieuReducer,
  );
  const order = useRecord(lenhCapNguyenLieu, id_LenhCapNguyenLieu, held => held.id_LenhCapNguyenLieu);
  const lines = order ? asList(listLenhCap_ChiTiet) : [];
  const fits = (roll: RollToIssue) => lines.some(line => isOf(roll, line.id_NPL));
  return (
    <RollScanScreen
      slice={LenhCapNguyenLieuSlice}
      title={texts.scanClothRoll}
      sheetTitle="Nhập số lượng xuất"
      load={getExportMaterialDetail({ id_LenhCapNguyenLieu })}
      count={order ? listLenhCap_TheKhoCuon.length : 0}
      canSend={canSmartInventory}
      scan={exportMaterialScanQRCode}
      colourOf={roll => roll.color_Code}
      fits={fits}
      refuse={rolls => (rolls.some(fits) ? undefined : 'NPL cây cuộn không có trong lệnh cấp')}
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
