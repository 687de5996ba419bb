/*
 * Sends the user's email, phone and password changes to the back end. The plain functions return
 * the request for a saga to call, while resending the code is bound to EmailSlice and is
 * dispatched by the screen itself.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { EmailSlice, PREFIX } from './slice';

export const updateEmail = (email: string) => request(Endpoints.UPDATE_EMAIL, 'post', { email });

export const resendEmailCode = requestsOf(PREFIX, EmailSlice).updates(
  'UPDATE_EMAIL_RESEND_CODE',
  (email: string) => request<unknown>(Endpoints.RESEND_EMAIL_CODE, 'post', { email }),
);

export const verifyEmail = (email: string, code: string) =>
  request(Endpoints.VERIFY_EMAIL, 'post', { email, code });

export const updatePhone = (phone: string) => request(Endpoints.UPDATE_PHONE, 'put', { phone });

export const updatePassword = (password: string) => request(Endpoints.UPDATE_PASSWORD, 'put', { password });
