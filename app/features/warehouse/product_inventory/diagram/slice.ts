/*
 * Keeps the diagram and one opened location side by side in a single slice. The location starts as
 * an empty object, hence `Partial`: its id is undefined until a detail read has stored one.
 */
import { loadingSlice } from '@/store/loadingSlice';

import { type ChiNhanh, DISMISS_ERROR, PREFIX, type ViTri } from '../types';
import type { TrucQuanCartonItem, TrucQuanItem, TrucQuanMauCoItem } from './types';

export const ProductDiagramSlice = loadingSlice(
  'productDiagram',
  `${PREFIX}PRODUCT_DIAGRAM_RECEVICED_DATA`,
  {
    listChiNhanh: [] as ChiNhanh[],
    listTrucQuan: [] as TrucQuanItem[],
    /** A location, what is on it, and where that can be moved. */
    trucQuan: {} as Partial<TrucQuanItem>,
    listViTri: [] as ViTri[],
    listTrucQuan_MauCo: [] as TrucQuanMauCoItem[],
    listTrucQuan_Carton: [] as TrucQuanCartonItem[],
  },
  DISMISS_ERROR,
);
