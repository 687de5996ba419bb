/*
 * Sets up the shared summary for operation checks, with its list and detail screens; adding one
 * depends on `canCheckTechnology`.
 */
import { CheckSummary } from '../CheckSummary';
import { canCheckTechnology } from '../permissions';
import { OPERATIONS } from '../types';

export default function TechnologyOperationCheck() {
  return (
    <CheckSummary
      kind={OPERATIONS}
      title="Kiểm tra thao tác"
      list="Tech_OperationCheck_List"
      detail="TechnologyOperationCheckDetail"
      mayAdd={canCheckTechnology()}
    />
  );
}
