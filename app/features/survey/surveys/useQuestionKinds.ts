import { useFetch } from '@/components/hooks/useFetch';

import { kindsOf } from './answers';
import { getTypeQuestionSurvey } from './requests';

/** Default IDs until the back end's are loaded. */
export const useQuestionKinds = () =>
  kindsOf(useFetch(getTypeQuestionSurvey(), { reloads: false }).data?.results);
