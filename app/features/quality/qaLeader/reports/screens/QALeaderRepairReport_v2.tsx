import { UnitSummary } from '../FixSummary';
import { ofLeaders } from '../ways';

/** What the branches have mended after the checks of QA leaders. */
export default function QALeaderRepairReport_v2() {
  return <UnitSummary way={ofLeaders} />;
}
