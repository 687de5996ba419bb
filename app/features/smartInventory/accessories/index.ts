import { AppImages } from '@/config/AppImages';

import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      /** The menu of the accessory warehouse; each of its features adds its rows. */
      HomeKhoPL: undefined;
      GiamDinhPL: undefined;
      GiamDinhDetail: { id_GiamDinhNPL: number; id_PackingList: number; id_Kho: number };
      GiamDinhPL_ScanQRCode: { id_GiamDinhNPL: number; id_PackingList: number };
      CartonDetail: { id_Carton: number; id_GiamDinhNPL: number };
      KhoPL_ItemDetail: { id_ItemDetail: number };
      /** Opened by `placeCartons`, or with what was scanned before. */
      KhoPL_CapNhat_ViTri: undefined;
      KhoPL_CapNhat_ViTri_ScanQRCode: undefined;
      KhoPL_TrucQuan: undefined;
      /** A text where it was read from a plate. */
      KhoPL_TrucQuan_Detail: { id_ViTriKho: number | string };
      TrucQuan_CartonDetail: { id_Carton: number };
      KhoPL_TachPhuLieu: { id_ItemDetail: number; soLuong: number };
      KhoPL_Stock: undefined;
      KhoPL_TrucQuan_Report: undefined;
      KhoPL_TrucQuan_ScanQRCode: undefined;
    }
  }
}

/** Buttons, threads, labels and zips, in cartons. */
const hub: Feature = {
  key: 'smartInventory/accessories',
  menus: {
    HomeInventory: [
      { place: 2, label: 'Phụ liệu', imageAssets: AppImages.kho_phu_lieu, screen: 'HomeKhoPL' },
    ],
  },
  routes: { HomeKhoPL: () => import('./screens/HomeKhoPL') },
};

export const accessories: Feature[] = [hub];
