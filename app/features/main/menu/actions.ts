/*
 * Defines what can be dispatched for the menu: the slice's own actions, and a login code request
 * whose sagas are imported on demand.
 */
import { actionsOf } from '@/store/actions';

import { MenuSlice } from './slice';
import type { CodeOwner, LoginCodeRequest } from './types';

const action = actionsOf('app/features/menu/', async () => (await import('./sagas')).MenuSagas);

export const { requestingMenuStart, requestingMenuStop, updateMenuState, showMenuError, dismissMenuMessage } =
  MenuSlice.actions;

/**
 * `onSuccess` travels inside the payload, and a refusal leaves it uncalled.
 */
export const onCreateCodeLoginOtherDevice = action(
  'MENU_CREATE_CODE_LOGIN',
  (data: LoginCodeRequest, onSuccess?: (code: string, owner: CodeOwner) => void) => ({ data, onSuccess }),
);
