import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { DiagramFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DiagramSagas);

export const getInventoryDiagram = action('GET_INVENTORY_DIAGRAM', (query: DiagramFilter) => ({ query }));
