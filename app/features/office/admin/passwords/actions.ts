import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).AdminPasswordSagas);

/** Answers with nobody when the search fails. */
export const searchUser = action(
  'ADMIN_PASSWORD_SEARCH_USER',
  (keyword: string, onSuccess?: (found: T.EmployeeSuggestion[]) => void) => ({
    keyword,
    onSuccess,
    onError: () => onSuccess?.([]),
  }),
);

/** By personnel codes; answers with those whose password was reset. */
export const submitResetPassword = action(
  'ADMIN_PASSWORD_SUBMIT_RESET',
  (users: string[], onSuccess?: (reset: string[]) => void) => ({ users, onSuccess }),
);
