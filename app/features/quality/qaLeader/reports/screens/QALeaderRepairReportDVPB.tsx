import { useParams } from '@/navigation/useParams';

import { TeamSummary } from '../FixSummary';
import { ofLeaders } from '../ways';

/** What the teams of a branch have mended after the checks of QA leaders. */
export default function QALeaderRepairReportDVPB() {
  return <TeamSummary way={ofLeaders} unit={useParams<'QALeaderRepairReportDVPB'>()} />;
}
