import { useReply } from '@/components/hooks/useReply';

import { kindsOf } from './answers';
import { getTypeQuestionSurvey } from './requests';

/** The usual ones until the back end has told its own. */
export const useQuestionKinds = () =>
  kindsOf(useReply(getTypeQuestionSurvey(), { reloads: false }).reply?.results);
