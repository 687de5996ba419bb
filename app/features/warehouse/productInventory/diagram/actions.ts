import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { DiagramFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ProductDiagramSagas);

export const getListProductDiagram = action('GET_LIST_PRODUCT_DIAGRAM', (query: DiagramFilter) => ({
  query,
}));
