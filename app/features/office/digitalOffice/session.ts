import { Failure, normalizeError } from '@/services/normalizeError';
import { AppStore } from '@/store/AppStore';
import { isNullOrEmpty } from '@/utils/common';

import { logIn } from './requests';
import { updateVPS_State } from './slice';

const userName = () => AppStore.getState().AuthReducer.user?.tenDangNhap ?? '';

async function signIn(name: string): Promise<string> {
  const { maNS } = AppStore.getState().AuthReducer.user ?? {};
  try {
    const { data } = await logIn(name);
    if (isNullOrEmpty(data.access_token)) throw new Error('Văn phòng số không cấp quyền truy cập');
    const tokenApi = `Bearer ${data.access_token}`;
    // Somebody else may have signed in to the app meanwhile.
    if (userName() === name) AppStore.dispatch(updateVPS_State({ tokenApi }));
    return tokenApi;
  } catch (failure) {
    throw new Failure('VPS_08', `${normalizeError(failure).message}\n(user: ${name} - ${maNS})`);
  }
}

let running: { name: string; token: Promise<string> } | undefined;

/**
 * Returns the token of the digital office, which has its own sign-in. Simultaneous callers share one sign-in
 * request.
 */
export async function officeToken(): Promise<string> {
  const name = userName();
  if (isNullOrEmpty(name)) throw new Failure('KX', 'Bạn không có quyền xem chức năng này');
  const { tokenApi } = AppStore.getState().VPS_Reducer;
  if (tokenApi) return tokenApi;
  if (running?.name !== name) {
    const begun = { name, token: signIn(name) };
    running = begun;
    const end = () => {
      if (running === begun) running = undefined;
    };
    begun.token.then(end, end);
  }
  return running!.token;
}

/** Forgets a token that was rejected, unless another request has replaced it already. */
export function dropToken(refused: string) {
  if (AppStore.getState().VPS_Reducer.tokenApi === refused)
    AppStore.dispatch(updateVPS_State({ tokenApi: '' }));
}
