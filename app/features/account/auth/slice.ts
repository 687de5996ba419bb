/*
 * Creates the state of the signed-in account and the separate slices for signing in, requesting a
 * reset and resetting.
 */
import { createReducer, named } from '@/store/createReducer';
import { featureSlice } from '@/store/featureSlice';

import { type AppInfo, AUTH_UPDATE, type AuthState } from './types';

/**
 * `AUTH_UPDATE` merges shallowly: a new `user` replaces the old one whole, and keys left out of
 * `payload.data` keep their values.
 */
export const AuthSlice = named(
  'AuthReducer',
  createReducer<AuthState>(
    {
      locale: 'vi',
      messages: {
        defaultTitleModal: 'Thông báo',
        defaultErrorTitle: 'Error!',
        defaultSuccessTitle: 'Success!',
        emptyList: 'Không có dữ liệu',
        required: 'Bắt buộc',
        functionUpdating: 'Chức năng đang được nâng cấp.\nXin lỗi vì sự bất tiện này',
      },
    },
    { [AUTH_UPDATE]: (state, { payload }) => ({ ...state, ...payload.data }) },
  ),
);

export const LoginSlice = featureSlice('Login', {} as { error?: AppInfo });
export const ForgotSlice = featureSlice('Forgot', {});
export const ResetSlice = featureSlice('ResetPassword', {}, { creators: 'Reset' });
