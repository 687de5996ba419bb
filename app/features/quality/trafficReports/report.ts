import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';

import type { MonthOfPerson } from './types';

/** The spreadsheet of somebody's month, as `shareReport` brings it. */
export const reportOf = ({ month, year, maNS }: MonthOfPerson) => ({
  url: fillUrl(`${Endpoints.QC_TRAFFIC_LIGHT_REPORT_EXCEL}?month={month}&year={year}&maNS={maNS}`, {
    month,
    year,
    maNS,
  }),
  method: 'POST' as const,
  body: { month, year, maNS },
  name: 'qc_report_traffic_light_month.xls',
  title: `Báo cáo Traffic Light theo mốc giờ tháng ${month}, năm ${year}`,
});
