import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { told } from '@/store/told';

export const askPermissions = () => told([''], request(Endpoints.EVALUATION_PERMISSIONS));
