/*
 * Requests a login code, choosing the endpoint by whether another person is named.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { isNullOrEmpty } from '@/utils/common';

import { loginCode, type LoginCodeRequest } from './types';

/**
 * An empty `maNS_Request` asks for one's own code; a value such as 'QEL000102' goes to the
 * endpoint for other people.
 */
export const createLoginCode = (query: LoginCodeRequest & { serialNumber: string }) =>
  responseAs(
    loginCode,
    request(
      isNullOrEmpty(query.maNS_Request) ? Endpoints.CREATE_CODE_LOGIN : Endpoints.CREATE_CODE_LOGIN_ADMIN,
      'get',
      query,
    ),
  );
