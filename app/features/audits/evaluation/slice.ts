import { featureSlice } from '@/store/featureSlice';

export const PREFIX = 'app/features/evaluation/';

/** What the signed-in user may do in the whole area, as codes of the back end's. */
export const EvaluationSlice = featureSlice('Evaluation', {
  permissions: [] as string[],
});
