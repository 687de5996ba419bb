import { useParams } from '@/navigation/useParams';

import { CheckSheet } from '../CheckSheet';

/** A check as it is filled in. */
export default function EvaluationDetailWC() {
  return <CheckSheet {...useParams<'EvaluationDetailWC'>()} isNew />;
}
