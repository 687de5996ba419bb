import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';
import type { PendingComments } from './types';

const noComments: PendingComments = { page: 0, next: true, results: [], prepareData: [] };

export const AdminCommentSlice = featureSlice('AdminComment', PREFIX, 'ADMIN_COMMENT', { data: noComments });
