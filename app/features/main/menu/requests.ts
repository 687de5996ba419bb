import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { told } from '@/store/told';
import { isNullOrEmpty } from '@/utils/common';

import { loginCode, type LoginCodeRequest } from './types';

const CODE = main('auth/login-code');

export const createLoginCode = (query: LoginCodeRequest & { serialNumber: string }) =>
  told(loginCode, request(isNullOrEmpty(query.maNS_Request) ? CODE : `${CODE}/other`, 'get', query));
