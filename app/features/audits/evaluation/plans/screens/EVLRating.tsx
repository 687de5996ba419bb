/*
 * Ranks by rate within a group over a range of months. It reads the same data as `EVLReport`, but
 * sums up the range with `overAudits`.
 */
import { RateRanking } from '@/features/audits/auditPlans/RateRanking';
import { overAudits } from '@/features/audits/auditPlans/rates';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { loadReportData } from '../requests';

export default function EVLRating() {
  const { groupID } = useParams<'EVLRating'>();
  return (
    <RateRanking
      title={Strings.screens.evaluation.ratingLabel}
      read={(tuThang, denThang) => loadReportData(groupID, tuThang, denThang)}
      rangeRate={overAudits}
    />
  );
}
