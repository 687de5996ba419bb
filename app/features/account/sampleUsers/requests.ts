/*
 * Sends the sample users' requests to a service with its own base address. The sagas call these
 * functions with the `param` of an action.
 */
import { EnvConfig } from '@/config/EnvConfig';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type { UserChange } from './actions';
import type { SampleUser } from './types';

type Param = UserChange['param'];

const USERS = `${EnvConfig.SAMPLE_USERS_API}/infor`;
/**
 * User 2 is reached at `/infor/2`; the id comes from `idUser`, not from the record's own `id`.
 */
const userUrl = ({ idUser = '' }: Param) => USERS + fillUrl('/{idUser}', { idUser });

// Not the company's server: it must not see the sign-in's token.
export const getUsers = () => request<SampleUser[]>(USERS, 'get', null, { withAuth: false });
export const addUser = (param: Param) => request(USERS, 'post', param, { withAuth: false });
export const updateUser = (param: Param) => request(userUrl(param), 'put', param, { withAuth: false });
export const deleteUser = (param: Param) => request(userUrl(param), 'delete', param, { withAuth: false });
