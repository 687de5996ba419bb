/*
 * Registers the issuing of accessories with the app: its slices, menu entries, screens and the
 * params of each route. The global declaration merges the state and the routes into `App`, which
 * is how `useParams` and `navigate` are typed elsewhere in the feature. A new screen needs its
 * params in `Routes` and a loader in `routes` under the same name. For three kinds of bill the
 * flow is the same: list, bill, line, scan.
 */
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { AccessoryConvertSlice, InternalSlice, SupplySlice } from './slices';
import type { ConvertLine, InternalLine, OrderLine } from './types';

/**
 * Serves both the running feature and the type of `App.State`, so a slice added here appears in
 * both.
 */
const slices = [SupplySlice, AccessoryConvertSlice, InternalSlice];

/**
 * Identifies a bill on the routes for another item or warehouse; supply orders use `id_LenhCap`
 * instead.
 */
interface BillId {
  id_PhieuXuatKho: number;
}

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      XuatSanXuat: undefined;
      /** `id_Kho` is the warehouse whose stock is suggested. */
      XuatSanXuat_Detail: { id_LenhCap: number; id_Kho: number; so_LenhCap: string };
      /**
       * The whole line travels in the params, together with the id of the order it belongs to.
       */
      XuatSanXuat_ItemDetail: OrderLine & { id_LenhCap: number };
      /** `id_NPL` limits the scan to one line of the order. */
      XuatSanXuat_ScanQRCode: { id_LenhCap: number; id_NPL?: number };

      XuatChuyenMa: undefined;
      XuatChuyenMa_Detail: BillId & { id_Kho: number };
      XuatChuyenMa_AddItem: BillId & ConvertLine;
      /**
       * Both materials are required, so this scan is for one line, whereas the other two scans can
       * also cover a whole order or bill.
       */
      XuatChuyenMa_ScanQRCode: BillId & Pick<ConvertLine, 'id_NPL' | 'id_NPL_Nhap'>;

      XuatNoiBo: undefined;
      XuatNoiBo_Detail: BillId & { id_Kho: number };
      XuatNoiBo_AddItem: BillId & InternalLine;
      /** The optional fields limit the scan to one line of the bill. */
      XuatNoiBo_ScanQRCode: BillId & Partial<Pick<InternalLine, 'id_NPL' | 'id_NPL_Nhap' | 'id_LenhXuatNPL'>>;

      /** History of one item or, without params, of all. */
      KhoPL_LichSuXuat: undefined | { id_ItemDetail: number };
    }
  }
}

/** Issues accessories from the warehouse: to a sewing line, to another item, or to another warehouse. */
export const exportsOfAccessories: Feature = {
  key: 'warehouse/smartInventory/accessories/exports',
  slices,
  menus: {
    HomeKhoPL: [
      { place: 5, label: 'Xuất lên chuyển may', iconName: 'shirt-outline', screen: 'XuatSanXuat' },
      { place: 6, label: 'Xuất chuyển mã hàng', iconName: 'sync', screen: 'XuatChuyenMa' },
      { place: 7, label: 'Xuất chuyển nội bộ', iconName: 'swap-horizontal-outline', screen: 'XuatNoiBo' },
      { place: 10, label: 'Lịch sử xuất phụ liệu', iconName: 'time-outline', screen: 'KhoPL_LichSuXuat' },
    ],
  },
  routes: {
    // Screens are imported by a function, so their code loads when it is called and not with this
    // module.
    XuatSanXuat: () => import('./screens/XuatSanXuat'),
    XuatSanXuat_Detail: () => import('./screens/XuatSanXuat_Detail'),
    XuatSanXuat_ItemDetail: () => import('./screens/XuatSanXuat_ItemDetail'),
    XuatSanXuat_ScanQRCode: () => import('./screens/XuatSanXuat_ScanQRCode'),
    XuatChuyenMa: () => import('./screens/XuatChuyenMa'),
    XuatChuyenMa_Detail: () => import('./screens/XuatChuyenMa_Detail'),
    XuatChuyenMa_AddItem: () => import('./screens/XuatChuyenMa_AddItem'),
    XuatChuyenMa_ScanQRCode: () => import('./screens/XuatChuyenMa_ScanQRCode'),
    XuatNoiBo: () => import('./screens/XuatNoiBo'),
    XuatNoiBo_Detail: () => import('./screens/XuatNoiBo_Detail'),
    XuatNoiBo_AddItem: () => import('./screens/XuatNoiBo_AddItem'),
    XuatNoiBo_ScanQRCode: () => import('./screens/XuatNoiBo_ScanQRCode'),
    KhoPL_LichSuXuat: () => import('./screens/KhoPL_LichSuXuat'),
  },
  records: {
    // Turns the params into a list of ids: scanning all of order 3 gives `[3, undefined]`, and
    // scanning its material 5009 gives `[3, 5009]`.
    XuatSanXuat_ScanQRCode: ({ id_LenhCap, id_NPL }) => [id_LenhCap, id_NPL],
    XuatChuyenMa_ScanQRCode: bill => [bill.id_PhieuXuatKho, bill.id_NPL, bill.id_NPL_Nhap],
    // Lists each optional id that can narrow the scan, so that two lines of a bill differing in
    // just one of them give different lists.
    XuatNoiBo_ScanQRCode: bill => [bill.id_PhieuXuatKho, bill.id_NPL, bill.id_NPL_Nhap, bill.id_LenhXuatNPL],
  },
};
