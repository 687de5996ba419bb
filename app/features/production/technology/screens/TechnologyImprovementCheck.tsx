/*
 * Sets up the shared summary for improvement checks, with its list and detail screens; adding one
 * depends on `canAdminTechnology`.
 */
import { CheckSummary } from '../CheckSummary';
import { canAdminTechnology } from '../permissions';
import { IMPROVEMENTS } from '../types';

export default function TechnologyImprovementCheck() {
  return (
    <CheckSummary
      kind={IMPROVEMENTS}
      title="Kiểm tra cải tiến"
      list="Tech_ImprovementCheck_List"
      detail="TechnologyImprovementCheckDetail"
      mayAdd={canAdminTechnology()}
    />
  );
}
