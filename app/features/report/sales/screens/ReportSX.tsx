import { texts } from '../../texts';
import { productionChoice } from '../comparison';
import { MonthReport } from '../MonthReport';
import { getReportSXData } from '../requests';

/** What the branches made in a month. */
export default function ReportSX() {
  return <MonthReport title={texts.doanhSoSanXuat} ask={getReportSXData} choiceAfter={productionChoice} />;
}
