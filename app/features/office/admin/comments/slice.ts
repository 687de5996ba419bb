/*
 * Holds the pending comments, starting empty at page 0 with `next` already true.
 */
import { featureSlice } from '@/store/featureSlice';

import type { PendingComments } from './types';

const noComments: PendingComments = { page: 0, next: true, results: [], requestKey: '', prepareData: [] };

export const AdminCommentSlice = featureSlice('AdminComment', { data: noComments });
