/*
 * Defines the diagram's actions: two reads whose results land in the slice, so they carry no
 * callback, and a move that reports to `onSuccess`.
 */
import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { ProductDiagramSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ProductDiagramSagas);

/**
 * Both reads store their results through this one action, each with its own set of fields.
 */
export const { productDiagramReceivedDataSuccess } = ProductDiagramSlice.actions;

export const getListProductDiagram = action('GET_LIST_PRODUCT_DIAGRAM', (param: T.DiagramFilter) => ({
  param,
}));

export const getProductDiagramDetail = action('GET_PRODUCT_DIAGRAM_DETAIL', (param: T.LocationId) => ({
  param,
}));

export const putProductDiagramDetail = action(
  'PUT_PRODUCT_DIAGRAM_DETAIL',
  (param: T.LocationMoveRequest, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
