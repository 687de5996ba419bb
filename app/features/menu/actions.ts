/*
 * Exposes the menu slice's action creators and adds the one that requests a login code, whose
 * callback travels in the payload to the saga.
 */
import { MenuSlice } from './slice';
import { type CodeOwner, type LoginCodeRequest, MENU_CREATE_CODE_LOGIN } from './types';

export const { requestingMenuStart, requestingMenuStop, updateMenuState, showMenuError, dismissMenuMessage } =
  MenuSlice.actions;

export const onCreateCodeLoginOtherDevice = (
  data: LoginCodeRequest,
  onSuccess?: (code: string, owner: CodeOwner) => void,
) => ({ type: MENU_CREATE_CODE_LOGIN, payload: { data, onSuccess } });
