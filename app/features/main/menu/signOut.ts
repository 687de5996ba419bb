/*
 * Signs the user out after a question whose wording depends on unsent work.
 */
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';

import { doLogout } from '../../account/auth/actions';
import { unsentWork, withPlaces } from '../../unsentWork';
import { requestingMenuStart, requestingMenuStop, showMenuError } from './actions';

/** Asks for confirmation, and warns if the sign-out would delete changes that haven't been sent. */
export async function signOut() {
  const { title, body } = Strings.common.logout;
  // Only `undefined` means that nothing is unsent; any other value, even an empty one, brings the
  // warning.
  const where = await unsentWork();
  const question =
    where === undefined ? body : `${withPlaces(Strings.screens.menu.unsent, where)}\n\n${body}`;
  // Returns before anything is dispatched, so cancelling leaves the state as it was.
  if (!(await dialogs.ask(title, question))) return;
  dispatch(requestingMenuStart());
  dispatch(
    doLogout(
      () => dispatch(requestingMenuStop()),
      (code, message) => dispatch(showMenuError(code, message)),
    ),
  );
}
