/*
 * Defines the action that requests an inspection report, with its sagas behind a dynamic import.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { ReportQuery } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).InspectionSagas);

export const getInspectionDetail = action('GET_INSPECTION_DETAIL_START', (query: ReportQuery) => ({ query }));
