import { texts } from '../../texts';
import { revenueChoice } from '../comparison';
import { MonthReport } from '../MonthReport';
import { getReportKDData } from '../requests';

/** What the branches sold in a month. */
export default function ReportKD() {
  return <MonthReport title={texts.doanhThuTieuThu} ask={getReportKDData} choiceAfter={revenueChoice} />;
}
