import { Failure, normalizeError } from '@/services/normalizeError';
import { AppStore } from '@/store/AppStore';
import { isNullOrEmpty } from '@/utils/common';

import { logIn } from './requests';
import { updateVPS_State } from './slice';
import type { VPSTokenReply } from './types';

const userName = () => AppStore.getState().AuthReducer.user?.tenDangNhap ?? '';

const bearer = ({ access_token }: VPSTokenReply) => `Bearer ${access_token}`;

async function askForToken(name: string): Promise<VPSTokenReply> {
  const { maNS } = AppStore.getState().AuthReducer.user ?? {};
  try {
    const { data } = await logIn(name);
    if (isNullOrEmpty(data.access_token)) throw new Error('Văn phòng số không cấp quyền truy cập');
    // Somebody else may have signed in to the app meanwhile.
    if (userName() === name) AppStore.dispatch(updateVPS_State({ tokenApi: bearer(data) }));
    return data;
  } catch (failure) {
    throw new Failure('VPS_08', `${normalizeError(failure).message}\n(user: ${name} - ${maNS})`);
  }
}

let running: { name: string; reply: Promise<VPSTokenReply> } | undefined;

/** The digital office has a sign-in of its own; those who need it meanwhile share it. Null where it was done before. */
export async function signIn(): Promise<VPSTokenReply | null> {
  const name = userName();
  if (isNullOrEmpty(name)) throw new Failure('KX', 'Bạn không có quyền xem chức năng này');
  if (AppStore.getState().VPS_Reducer.tokenApi) return null;
  if (running?.name !== name) {
    const begun = { name, reply: askForToken(name) };
    running = begun;
    const end = () => {
      if (running === begun) running = undefined;
    };
    begun.reply.then(end, end);
  }
  return running!.reply;
}

export async function officeToken(): Promise<string> {
  const { tokenApi } = AppStore.getState().VPS_Reducer;
  const reply = await signIn();
  return reply ? bearer(reply) : tokenApi;
}

/** The digital office takes it no more. Another call may have brought a new one already. */
export function dropToken(refused: string) {
  if (AppStore.getState().VPS_Reducer.tokenApi === refused)
    AppStore.dispatch(updateVPS_State({ tokenApi: '' }));
}
