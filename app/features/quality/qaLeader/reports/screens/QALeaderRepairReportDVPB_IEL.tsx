import { useParams } from '@/navigation/useParams';

import { TeamSummary } from '../FixSummary';
import { ofLines } from '../ways';

/** What the teams of a branch have mended after the inspections of the lines. */
export default function QALeaderRepairReportDVPB_IEL() {
  return <TeamSummary way={ofLines} unit={useParams<'QALeaderRepairReportDVPB_IEL'>()} />;
}
