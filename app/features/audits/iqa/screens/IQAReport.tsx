import { RateReport } from '@/features/audits/auditPlans/RateReport';
import { overAllMonths } from '@/features/audits/auditPlans/rates';
import { Strings } from '@/i18n';

import { exportExcelIQAReport } from '../actions';
import { loadIQAReportData } from '../requests';

export default function IQAReport() {
  return (
    <RateReport
      title={Strings.screens.iqa.reportLabel}
      read={loadIQAReportData}
      rangeRate={overAllMonths}
      exportExcel={exportExcelIQAReport}
    />
  );
}
