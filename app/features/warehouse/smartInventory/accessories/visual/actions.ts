import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { DiagramFilter } from './requests';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DiagramSagas);

export const getListDiagramAttachment = action('GET_LIST_DIAGRAM_ATTACHMENT', (query: DiagramFilter) => ({
  query,
}));
