import { useMemo } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { TableReport } from '@/components/reports/TableReport';
import { SearchHeader } from '@/components/screens/SearchHeader';
import type { Column } from '@/components/tables/DataTable';
import { useParams } from '@/navigation/useParams';
import { sumOf } from '@/utils/numbers';

import { getListBangXepHangCaNhan } from '../requests';
import { isFound, money, nameOf } from '../rules';
import { NuoiPiSlice } from '../slice';
import type { BangXepHangPiItem } from '../types';

const columns: Column<BangXepHangPiItem>[] = [
  { title: 'STT', width: 11, align: 'center', text: ({ id_BangXepHang }) => id_BangXepHang },
  { title: 'Họ tên', width: 33, text: nameOf },
  { title: 'Đã thu', width: 28, align: 'right', text: ({ tong_SoTien_Thu }) => money(tong_SoTien_Thu) },
  { title: 'Đã chi', width: 28, align: 'right', text: ({ tong_SoTien_Chi }) => money(tong_SoTien_Chi) },
];

/** Who has paid most in a closing. The ranks come from the back end, so they stay the same during a search. */
export default function BangXepHangPi() {
  const { id_Chot } = useParams<'BangXepHangPi'>();
  const { search, props } = useSearch('type');
  const report = useFetch(getListBangXepHangCaNhan(id_Chot), { reloads: false });
  const rows = useMemo(
    () => report.data?.result.filter(rank => isFound(rank, search)),
    [report.data, search],
  );
  const title = 'Bảng xếp hạng';
  return (
    <TableReport
      slice={NuoiPiSlice}
      title={title}
      header={<SearchHeader {...props} title={title} placeHolder="Tìm kiếm .." goBack={useWayBack()} />}
      report={report}
      columns={columns}
      rows={rows}
      total={
        rows && [
          '',
          'Tổng',
          money(sumOf(rows, ({ tong_SoTien_Thu }) => tong_SoTien_Thu)),
          money(sumOf(rows, ({ tong_SoTien_Chi }) => tong_SoTien_Chi)),
        ]
      }
    />
  );
}
