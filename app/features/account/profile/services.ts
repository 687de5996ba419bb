/*
 * Builds the addresses of the profile calls and sends one request for each change, returning it
 * for the caller to await.
 */
import { main } from '@/config/endpoints';
import { request } from '@/services/request';

export const Endpoints = {
  UPDATE_EMAIL: main('profile/email'),
  RESEND_EMAIL_CODE: main('profile/email/resend-code'),
  VERIFY_EMAIL: main('profile/email/verify'),
  UPDATE_PHONE: main('profile/phone'),
  UPDATE_PASSWORD: main('profile/password'),
};

/**
 * The shorthand body takes its field names from the parameters, here and below, so renaming a
 * parameter changes what the back end receives.
 */
export const updateEmail = (email: string) => request(Endpoints.UPDATE_EMAIL, 'post', { email });

export const resendEmailCode = (email: string) => request(Endpoints.RESEND_EMAIL_CODE, 'post', { email });

export const verifyEmail = (email: string, code: string) =>
  request(Endpoints.VERIFY_EMAIL, 'post', { email, code });

export const updatePhone = (phone: string) => request(Endpoints.UPDATE_PHONE, 'put', { phone });

export const updatePassword = (password: string) => request(Endpoints.UPDATE_PASSWORD, 'put', { password });
