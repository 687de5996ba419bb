import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { EmailSlice, PREFIX } from './slice';

const EMAIL = main('profile/email');

export const updateEmail = (email: string) => request(EMAIL, 'post', { email });

export const resendEmailCode = requestsOf(PREFIX, EmailSlice).adds(
  'UPDATE_EMAIL_RESEND_CODE',
  (email: string) => request<unknown>(`${EMAIL}/resend-code`, 'post', { email }),
);

export const verifyEmail = (email: string, code: string) =>
  request(`${EMAIL}/verify`, 'post', { email, code });

export const updatePhone = (phone: string) => request(main('profile/phone'), 'put', { phone });

export const updatePassword = (password: string) => request(main('profile/password'), 'put', { password });
