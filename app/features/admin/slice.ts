import { featureSlice } from '@/store/featureSlice';

import { PREFIX, type PendingComments } from './types';

const noComments: PendingComments = { page: 0, next: true, results: [], pageSize: 1, prepareData: [] };

export const AdminCommentSlice = featureSlice('AdminComment', PREFIX, 'ADMIN_COMMENT', { data: noComments });
export const AdminPasswordSlice = featureSlice('AdminPassword', PREFIX, 'ADMIN_PASSWORD', {});
export const AdminConfigServerSlice = featureSlice('AdminServer', PREFIX, 'ADMIN_SERVER', {});
