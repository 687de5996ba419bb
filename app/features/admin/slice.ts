import { featureSlice } from '@/store/featureSlice';

import { type PendingComments, PREFIX } from './types';

const noComments: PendingComments = { page: 0, next: true, results: [], pageSize: 1, prepareData: [] };

export const AdminCommentSlice = featureSlice('AdminComment', PREFIX, 'ADMIN_COMMENT', { data: noComments });
export const AdminPasswordSlice = featureSlice('AdminPassword', PREFIX, 'ADMIN_PASSWORD', {});
/** Busy flag and errors only: other people's pay is kept by the screen that shows it, and as long as that. */
export const AdminSalarySlice = featureSlice('AdminSalary', PREFIX, 'ADMIN_SALARY', {});
export const AdminConfigServerSlice = featureSlice('AdminServer', PREFIX, 'ADMIN_SERVER', {});
