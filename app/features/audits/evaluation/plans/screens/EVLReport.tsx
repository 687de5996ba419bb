/*
 * Reports the rates of a group over a range of months, summed up with `overAuditedMonths`. The
 * Excel export does not use the figures read here: it creates an action, and the saga fetches a
 * finished file for the same months.
 */
import { RateReport } from '@/features/audits/auditPlans/RateReport';
import { overAuditedMonths, rateFigureWithLevel } from '@/features/audits/auditPlans/rates';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { exportReportToExcel } from '../actions';
import { loadReportData } from '../requests';

export default function EVLReport() {
  const { groupID } = useParams<'EVLReport'>();
  return (
    <RateReport
      title={Strings.screens.evaluation.reportLabel}
      read={(tuThang, denThang) => loadReportData(groupID, tuThang, denThang)}
      rangeRate={overAuditedMonths}
      figureOf={rateFigureWithLevel}
      exportExcel={(tuThang, denThang) => exportReportToExcel(groupID, tuThang, denThang)}
    />
  );
}
