/*
 * Shows the maintenance plan of a branch for one month, page by page. The branch and month form
 * the query, `PagedListScreen` gets the request along with the list held in the slice, and the
 * rows it hands back are drawn as a table. The branches to choose from come out of the same slice,
 * where the replies put them.
 */
import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { BranchField } from '@/components/select/BranchField';
import type { Column } from '@/components/tables/DataTable';
import { useAppSelector } from '@/store/hooks';
import { AppColors } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';

import { useBranch } from '../filters';
import { getListMantainCalendar } from '../requests';
import { ReportDeviceSlice } from '../slice';
import { Figures } from '../TableReport';
import type { PlannedMaintenance } from '../types';

/**
 * Unfinished and past its day: -1 days left is overdue, 0 is not. Without a number of days the
 * default 0 applies, so such a plan isn't marked.
 */
const isOverdue = ({ hoanThanh, soNgay_ConLai = 0 }: PlannedMaintenance) => !hoanThanh && soNgay_ConLai < 0;
/**
 * Goes with `rowColor`: both use the same test, so white text appears only on the error color.
 * Undefined sets no color of its own.
 */
const color = (plan: PlannedMaintenance) => (isOverdue(plan) ? AppColors.white : undefined);
const rowColor = (plan: PlannedMaintenance) => (isOverdue(plan) ? AppColors.error : undefined);

const columns: Column<PlannedMaintenance>[] = [
  { title: 'Tên máy', width: 29, color, text: ({ tenTaiSan }) => tenTaiSan },
  { title: 'Số máy', width: 24, color, text: ({ soMay }) => soMay },
  { title: 'Vị trí', width: 19, color, text: ({ tenViTri }) => tenViTri },
  {
    title: 'Ngày KH',
    width: 28,
    align: 'right',
    color,
    text: ({ ngayKeHoach }) => formatDate(ngayKeHoach, 'DD/MM/YYYY'),
  },
];

/**
 * Earliest month on offer; the latest lies a year from today and is calculated at each render.
 */
const FIRST = dayjs('2020-02-01');

/** The maintenances planned in a month; the overdue ones stand out. */
export default function MantainCalendar() {
  const { mantainCalendar, listChiNhanh } = useAppSelector(state => state.ReportDeviceReducer);
  // While `ready` is false no query is passed on, so the list isn't asked for with a branch that
  // may still change.
  const [branch, setBranch, ready] = useBranch('0');
  const [month, setMonth] = useDay();
  // The month is sent as text with two digits and the year as a number: March 2026 gives '03' and
  // 2026.
  const query = { maCN: branch.maCN, thang: month.format('MM'), nam: month.year() };
  return (
    <PagedListScreen
      slice={ReportDeviceSlice}
      title="Lịch bảo dưỡng"
      filters={
        <>
          <BranchField items={listChiNhanh} value={branch} onChange={setBranch} onClear={() => setBranch()} />
          <PeriodField
            required
            kind="month"
            label="Tháng"
            value={month}
            onChange={setMonth}
            min={FIRST}
            max={dayjs().add(1, 'year')}
          />
        </>
      }
      query={ready ? query : undefined}
      held={mantainCalendar}
      ask={getListMantainCalendar}
      renderList={({ data, onRefresh, onLoadMore, loadMore, emptyText }) => (
        <Figures
          columns={columns}
          rowColor={rowColor}
          onRefresh={onRefresh}
          onLoadMore={onLoadMore}
          loadMore={loadMore}
          emptyText={emptyText}
          rows={data}
        />
      )}
    />
  );
}
