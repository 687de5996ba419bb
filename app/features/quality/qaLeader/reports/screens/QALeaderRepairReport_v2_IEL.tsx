import { UnitSummary } from '../FixSummary';
import { ofLines } from '../ways';

/** What the branches have mended after the inspections of the lines. */
export default function QALeaderRepairReport_v2_IEL() {
  return <UnitSummary way={ofLines} />;
}
