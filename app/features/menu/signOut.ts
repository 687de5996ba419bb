import { features } from '@/features/registered';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/hooks';

import { doLogout } from '../auth/actions';
import { requestingMenuStart, requestingMenuStop, showMenuError } from './actions';

/** What can't be told counts as unsent: a needless warning costs less than lost work. */
const holdsUnsent = async () =>
  (await Promise.all(features.map(({ unsent }) => unsent?.().catch(() => true)))).some(Boolean);

/** Asks first, the more so where the sign-out would take changes along that the back end never got. */
export async function signOut() {
  const { title, body } = Strings.common.logout;
  const question = (await holdsUnsent()) ? `${Strings.screens.menu.unsent}\n\n${body}` : body;
  if (!(await dialogs.ask(title, question))) return;
  dispatch(requestingMenuStart());
  dispatch(
    doLogout(
      () => dispatch(requestingMenuStop()),
      (code, message) => dispatch(showMenuError(code, message)),
    ),
  );
}
