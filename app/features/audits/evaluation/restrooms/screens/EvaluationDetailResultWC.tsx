import { useParams } from '@/navigation/useParams';

import { CheckSheet } from '../CheckSheet';

/** A check that is done, with what has to be mended or checked again. */
export default function EvaluationDetailResultWC() {
  return <CheckSheet {...useParams<'EvaluationDetailResultWC'>()} />;
}
