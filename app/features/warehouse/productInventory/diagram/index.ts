import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { texts } from '../texts';
import type { ChiNhanh } from '../types';
import { ProductDiagramSlice } from './slice';
import type { LocationId } from './types';

const slices = [ProductDiagramSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ProductDiagram: undefined;
      ProductDiagramDetail: { id_ViTriKho: number } & Partial<ChiNhanh>;
      UpdateProductDiagram: LocationId & { hangTreo: boolean };
    }
  }
}

export const productDiagram: Feature = {
  key: 'warehouse/productInventory/diagram',
  slices,
  menus: {
    HomeProductInventory: [
      { place: 6, label: texts.visualProduct, iconName: 'grid-outline', screen: 'ProductDiagram' },
    ],
  },
  routes: {
    ProductDiagram: () => import('./screens/ProductDiagram'),
    ProductDiagramDetail: () => import('./screens/ProductDiagramDetail'),
    UpdateProductDiagram: () => import('./screens/UpdateProductDiagram'),
  },
  records: {
    UpdateProductDiagram: ({ id_ViTriKho, hangTreo }) => [id_ViTriKho, hangTreo ? 'pieces' : 'cartons'],
  },
};
