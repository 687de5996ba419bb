/*
 * Holds the two login code endpoints and the request that picks one: no `maNS_Request` means the
 * signed-in user's own code.
 */
import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { isNullOrEmpty } from '@/utils/common';

import type { LoginCode, LoginCodeRequest } from './types';

export const Endpoints = {
  CREATE_CODE_LOGIN: main('auth/login-code'),
  CREATE_CODE_LOGIN_ADMIN: main('auth/login-code/other'),
};

/**
 * The whole query, including the serial number, goes to either endpoint.
 */
export const createLoginCode = (query: LoginCodeRequest & { serialNumber: string }) =>
  request<LoginCode>(
    isNullOrEmpty(query.maNS_Request) ? Endpoints.CREATE_CODE_LOGIN : Endpoints.CREATE_CODE_LOGIN_ADMIN,
    'get',
    query,
  );
