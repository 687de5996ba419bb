import type { Column } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppColors } from '@/theme';
import { formatNumber, percentOf, sumOf } from '@/utils/numbers';

import { getDuThoiGianSay } from '../requests';
import { RoomTable } from '../RoomReport';
import type { TimeRow } from '../types';

const columns: Column<TimeRow>[] = [
  { title: 'Mã/PO', width: 30.4, text: ({ maHang }) => maHang },
  { title: 'Số lượng tồn', width: 15.4, align: 'right', text: ({ tong }) => formatNumber(tong) },
  { title: 'Thời gian TC(h)', width: 15.4, align: 'right', text: ({ thoiGian }) => formatNumber(thoiGian) },
  { title: 'T/G (sấy)', width: 14, align: 'right', text: ({ thoiGianHT }) => formatNumber(thoiGianHT) },
  { title: 'Độ ẩm TC', width: 11.4, align: 'right', text: ({ doAm }) => formatNumber(doAm) },
  { title: 'Vị trí', width: 13.4, align: 'center', text: ({ tenViTri }) => tenViTri },
];

const isOver = ({ thoiGian, thoiGianHT }: TimeRow) => (percentOf(thoiGianHT, thoiGian) ?? 0) > 100;

/** Drying times of the goods in a room. Those that are too long are highlighted; a press opens the place. */
export default function DryerRoomTimeWarningReport() {
  return (
    <RoomTable
      title={Strings.screens.dryer.titleTimeWarningRoom}
      ask={getDuThoiGianSay}
      rowsOf={({ detail }) => detail}
      idOf={({ id }) => id}
      columns={columns}
      rowColor={row => (isOver(row) ? AppColors.orange : undefined)}
      totalOf={rows => ['', formatNumber(sumOf(rows, ({ tong }) => tong))]}
      onRowPress={({ id_ViTri, tenViTri, sucChua, id_LoSay }, phong) =>
        navigate('DryerDiagramDetail', { id_ViTri, tenViTri, sucChua, id_LoSay, phong })
      }
    />
  );
}
