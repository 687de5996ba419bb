/*
 * Posts the two sign-in requests, one with a password and one with a refresh token, both answered
 * by a `LoginResult`.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';

import type { DeviceFacts, LoginResult } from './types';

export interface LoginRequest extends DeviceFacts {
  username: string;
  password: string;
  confirmCode: string;
  postman: boolean;
}

export const login = (body: LoginRequest) => request<LoginResult>(Endpoints.LOGIN, 'post', body);

/**
 * The refresh token travels in the header, not in the body.
 */
export const resumeLogin = (body: DeviceFacts, refreshToken: string) =>
  request<LoginResult>(Endpoints.RESUME_LOGIN, 'post', body, {
    withAuth: false,
    headers: { Authorization: `JWT ${refreshToken}` },
  });
