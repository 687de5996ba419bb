import { createReducer } from '@/store/createReducer';
import { featureSlice } from '@/store/featureSlice';

import { type AppInfo, type AuthState, PREFIX } from './types';

export const AuthSlice = createReducer<AuthState>(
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
  { [`${PREFIX}AUTH_UPDATE`]: (state, { payload }) => ({ ...state, ...payload.data }) },
);

export const LoginSlice = featureSlice('Login', PREFIX, 'AUTH_LOGIN', {} as { error?: AppInfo }, {
  under: 'data',
});
export const ForgotSlice = featureSlice('Forgot', PREFIX, 'AUTH_FORGOT', {});
export const ResetSlice = featureSlice('Reset', PREFIX, 'AUTH_RESET', {});
