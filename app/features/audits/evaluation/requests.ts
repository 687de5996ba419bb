/*
 * Fetches the permissions for evaluations as a list of strings.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';

export const askPermissions = () => responseAs([''], request(Endpoints.EVALUATION_PERMISSIONS));
