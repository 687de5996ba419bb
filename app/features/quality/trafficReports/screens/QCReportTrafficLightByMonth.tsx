/*
 * Shows the errors of each person in a month, with a button in each row that exports that person's
 * spreadsheet. The month is held as a day and formatted for the request, and `LightReport` filters
 * the rows by branch. The export is an action sent on demand, apart from the fetch of the table.
 * Its column depends on the chosen month, so it is added inside the component to the fixed ones.
 */
import { useMemo } from 'react';

import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { IconF5 } from '@/components/icons/IconF5';
import type { Column } from '@/components/tables/DataTable';
import { nameBelow } from '@/components/tables/nameBelow';
import { Strings } from '@/i18n';
import { AppColors, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { getReportTrafficLight_Excel } from '../actions';
import { LightReport } from '../LightReport';
import { getReportTrafficLight_ByMonth } from '../requests';
import type { QCTrafficLightMonthItem } from '../types';

/**
 * Used both in the table and for the chips, so a branch has the same short name in both.
 */
const branchOf = ({ tenDonViCha }: QCTrafficLightMonthItem) => replaceChiNhanh(tenDonViCha);

/**
 * The columns that don't depend on state, kept outside so they are built once.
 */
const columns: Column<QCTrafficLightMonthItem>[] = [
  {
    title: 'Chi nhánh',
    width: 31,
    ...nameBelow(({ tenPhongBan }) => tenPhongBan, branchOf),
  },
  {
    title: 'Họ tên',
    width: 39,
    ...nameBelow(
      ({ maNS }) => maNS,
      ({ hoTen }) => hoTen,
    ),
  },
  { title: 'Số lỗi', width: 15, align: 'center', text: ({ sl_Loi }) => sl_Loi },
];

/** What was found with everybody in a month, also as a spreadsheet of each. */
export default function QCReportTrafficLightByMonth() {
  const [month, setMonth] = useDay();
  const ask = useLoadOnDemand();
  // The day within the month is dropped and the month has no leading zero: 5 March 2024 becomes
  // "3-2024".
  const report = useFetch(getReportTrafficLight_ByMonth(month.format('M-YYYY')));
  // Rebuilt when the month changes, since the press handler holds on to it. Without `month` in the
  // dependencies, a press would export the month shown earlier.
  const withFile = useMemo(
    (): typeof columns => [
      ...columns,
      {
        title: 'File',
        width: 15,
        align: 'center',
        text: () => 'Excel',
        element: () => <IconF5 name="file-excel" size={scaleSize(24)} color={AppColors.secondary2} />,
        pressed: ({ maNS, hoTen }) => ({
          label: phrase`Xuất Excel ${hoTen}`,
          // `month()` counts from 0 but the action expects months from 1: March gives 2, so 3 is
          // sent.
          onPress: () =>
            void ask(getReportTrafficLight_Excel({ month: month.month() + 1, year: month.year(), maNS })),
        }),
      },
    ],
    [ask, month],
  );
  return (
    <LightReport
      title={Strings.screens.quality.qcTrafficLightByMonth}
      kind="month"
      period={month}
      onPeriod={setMonth}
      report={report}
      branchOf={branchOf}
      columns={withFile}
      idOf={({ maNS, phongBanID }) => `${maNS} ${phongBanID}`}
    />
  );
}
