import { main } from '@/config/endpoints';
import { request } from '@/services/request';

import type { AppInfo, DeviceFacts, LoginResult } from './types';

export const Endpoints = {
  LOGIN: main('auth/login'),
  RESUME_LOGIN: main('auth/resume'),
  RESET_PASSWORD: main('auth/reset-password'),
  CONFIRM_RESET_PASSWORD: main('auth/reset-password/confirm'),
  APP_VERSION: main('app-version'),
};

export interface LoginRequest extends DeviceFacts {
  username: string;
  password: string;
  confirmCode: string;
  postman: boolean;
}

export const login = (body: LoginRequest) => request<LoginResult>(Endpoints.LOGIN, 'post', body);

export const resumeLogin = (body: DeviceFacts, refreshToken: string) =>
  request<LoginResult>(Endpoints.RESUME_LOGIN, 'post', body, false, { Authorization: `JWT ${refreshToken}` });

export const sendResetCode = (username: string) => request(Endpoints.RESET_PASSWORD, 'post', { username });

export const confirmReset = (body: { username: string; code: string; password: string }) =>
  request(Endpoints.CONFIRM_RESET_PASSWORD, 'post', body);

export const getAppVersion = (platform: string) =>
  request<AppInfo>(Endpoints.APP_VERSION, 'get', { platform });
