import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { DiagramSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DiagramSagas);

export const { diagramInventoryReceivedDataSuccess } = DiagramSlice.actions;

export const getInventoryDiagram = action('GET_INVENTORY_DIAGRAM', (param: T.DiagramFilter) => ({ param }));

export const getInventoryDiagramDetail = action('GET_INVENTORY_DIAGRAM_DETAIL', (param: T.ViTriKhoId) => ({
  param,
}));

export const getTheKhoCuonDetail = action('GET_THE_KHO_CUON_DETAIL', (param: T.TheKhoCuonId) => ({ param }));

export const putTheKhoCuonUpdateQRCode = action(
  'PUT_THE_KHO_CUON_UPDATE_QRCODE',
  (param: T.TheKhoCuonId & { qr_Code: string }, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }),
);
