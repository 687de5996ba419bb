import { AppImages } from '@/config/AppImages';

import type { Feature } from '../../manifest';
import { exportsOfAccessories } from './exports';
import { importsOfAccessories } from './imports';
import { inspection } from './inspection';
import { items } from './items';
import { placing } from './placing';

declare global {
  namespace App {
    interface Routes {
      /** The menu of the accessory warehouse; each of its features adds its rows. */
      HomeKhoPL: undefined;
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

export const accessories: Feature[] = [
  hub,
  inspection,
  items,
  placing,
  exportsOfAccessories,
  importsOfAccessories,
];
