import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { told } from '@/store/told';

const EVALUATION_PERMISSIONS = main('evaluation/permissions');

export const askPermissions = () => told([''], request(EVALUATION_PERMISSIONS));
