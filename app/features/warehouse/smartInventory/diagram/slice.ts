import { loadingSlice } from '@/store/loadingSlice';

import { DISMISS_ERROR, type KhoItem, PREFIX, type TheKhoCuonItem } from '../types';
import type { TrucQuanItem } from './types';

export const DiagramSlice = loadingSlice(
  'diagramInventory',
  `${PREFIX}DIAGRAM_INVENTORY`,
  {
    listKho: [] as KhoItem[],
    listDiagram: [] as TrucQuanItem[],
    /** A location and its rolls. */
    diagram: {} as Partial<TrucQuanItem>,
    listTheKhoCuon: [] as TheKhoCuonItem[],
    /** A roll and its trace. */
    theKhoCuon: {} as Partial<TheKhoCuonItem>,
    listTheKhoCuon_TruyVet: [] as TheKhoCuonItem[],
  },
  DISMISS_ERROR,
);
