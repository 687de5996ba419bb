import { RateRanking } from '@/features/audits/auditPlans/RateRanking';
import { overAllMonths } from '@/features/audits/auditPlans/rates';
import { Strings } from '@/i18n';

import { loadIQAReportData } from '../requests';

export default function IQARating() {
  return (
    <RateRanking title={Strings.screens.iqa.ratingLabel} read={loadIQAReportData} rangeRate={overAllMonths} />
  );
}
