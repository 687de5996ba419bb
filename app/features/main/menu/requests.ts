import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { told } from '@/store/told';
import { isNullOrEmpty } from '@/utils/common';

import { loginCode, type LoginCodeRequest } from './types';

export const createLoginCode = (query: LoginCodeRequest & { serialNumber: string }) =>
  told(
    loginCode,
    request(
      isNullOrEmpty(query.maNS_Request) ? Endpoints.CREATE_CODE_LOGIN : Endpoints.CREATE_CODE_LOGIN_ADMIN,
      'get',
      query,
    ),
  );
