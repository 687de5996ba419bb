import { useFetch } from '@/components/hooks/useFetch';

import { kindsOf } from './answers';
import { getTypeQuestionSurvey } from './requests';

/** The usual ones until the back end has told its own. */
export const useQuestionKinds = () =>
  kindsOf(useFetch(getTypeQuestionSurvey(), { reloads: false }).data?.results);
