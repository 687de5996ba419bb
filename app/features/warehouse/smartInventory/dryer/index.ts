import { AppImages } from '@/config/AppImages';
import type { NotificationRule } from '@/features/main/notification/rules';
import type { Feature } from '@/features/manifest';
import { asNumber } from '@/utils/numbers';
import { hasRight } from '@/utils/PermissionHelpers';

import type { Batch, PhongSayItem } from './types';

const texts = {
  title: 'Sơ đồ phòng sấy',
  room: 'Phòng sấy',
  titleInput: 'Vị trí sấy',
  addItem: 'Thêm vào lô sấy',
  checkItem: 'Kiểm tra lô sấy',
  updateItem: 'Sấy lại lô hàng',
  export: 'Xuất khỏi phòng sấy',
  titleCheckRoom: 'Kiểm tra phòng sấy',
  titlefollowRoom: 'Theo dõi kiểm tra phòng sấy',
  titleStockRoom: 'Tồn phòng sấy',
  titleTimeWarningRoom: 'Cảnh báo thời gian sấy',
  titleVisualRoom: 'Báo cáo trực quan phòng sấy',
};

declare global {
  namespace App {
    interface Texts {
      dryer: typeof texts;
    }
    interface Routes {
      HomeDryerRoom: undefined;
      DryerDiagram: undefined;
      /** Place with its batches. `id_LoSay`: batch to unfold; `phong`: room that the place was opened from. */
      DryerDiagramDetail: {
        id_ViTri: number;
        tenViTri: string;
        sucChua?: number;
        id_LoSay?: number;
        phong: PhongSayItem;
      };
      DryerAddItem: { id_ViTri: number; tenViTri: string; sucChua?: number; phong: PhongSayItem };
      /** Notifications only contain the batch, its place and its branch. */
      DryerCheckItem: Partial<Batch> & Pick<Batch, 'id_LoSay'>;
      DryerUpdateItem: Batch;
      DryerExportItem: Batch & { doAmThucTe?: number };
      DryerCheckRoom: undefined;
      DryerRoomScanQRCode: undefined;
      DryerRoomFollowReport: undefined;
      DryerRoomStockReport: undefined;
      DryerRoomTimeWarningReport: undefined;
      DryerRoomVisualReport: undefined;
    }
  }
}

const toCheck: NotificationRule = {
  is: ['dryer'],
  route: 'DryerCheckItem',
  // Some notifications have the IDs as texts.
  params: ({ id_ViTri, maChiNhanh, id_LoSay }) => ({
    id_ViTri: asNumber(id_ViTri),
    maChiNhanh,
    id_LoSay: asNumber(id_LoSay),
  }),
};
const visible = hasRight('dryingManager');

/** Drying rooms: goods that are too damp to be packed stay here until they are measured and released. */
export const dryer: Feature = {
  key: 'warehouse/smartInventory/dryer',
  texts: { dryer: texts },
  routes: {
    HomeDryerRoom: () => import('./screens/HomeDryerRoom'),
    DryerDiagram: () => import('./screens/DryerDiagram'),
    DryerDiagramDetail: () => import('./screens/DryerDiagramDetail'),
    DryerAddItem: () => import('./screens/DryerAddItem'),
    DryerCheckItem: () => import('./screens/DryerCheckItem'),
    DryerUpdateItem: () => import('./screens/DryerUpdateItem'),
    DryerExportItem: () => import('./screens/DryerExportItem'),
    DryerCheckRoom: () => import('./screens/DryerCheckRoom'),
    DryerRoomScanQRCode: () => import('./screens/DryerRoomScanQRCode'),
    DryerRoomFollowReport: () => import('./screens/DryerRoomFollowReport'),
    DryerRoomStockReport: () => import('./screens/DryerRoomStockReport'),
    DryerRoomTimeWarningReport: () => import('./screens/DryerRoomTimeWarningReport'),
    DryerRoomVisualReport: () => import('./screens/DryerRoomVisualReport'),
  },
  records: {
    DryerDiagramDetail: ({ id_ViTri }) => id_ViTri,
    DryerAddItem: ({ id_ViTri }) => id_ViTri,
    DryerCheckItem: ({ id_LoSay }) => id_LoSay,
    DryerUpdateItem: ({ id_LoSay }) => id_LoSay,
    DryerExportItem: ({ id_LoSay }) => id_LoSay,
  },
  menus: {
    HomeInventory: [
      {
        place: 4,
        label: texts.room,
        imageAssets: AppImages.truc_quan_phong_say,
        screen: 'HomeDryerRoom',
      },
    ],
    HomeDryerRoom: [
      { place: 1, label: texts.title, iconName: 'grid-outline', screen: 'DryerDiagram' },
      { place: 2, label: 'Quét QR phòng sấy', iconName: 'qr-code-outline', screen: 'DryerRoomScanQRCode' },
      {
        place: 3,
        label: texts.titleCheckRoom,
        iconName: 'thermometer-outline',
        screen: 'DryerCheckRoom',
      },
      {
        place: 4,
        label: texts.titlefollowRoom,
        iconName: 'calendar-outline',
        screen: 'DryerRoomFollowReport',
      },
      {
        place: 5,
        label: texts.titleTimeWarningRoom,
        iconName: 'alarm-outline',
        screen: 'DryerRoomTimeWarningReport',
      },
      {
        place: 6,
        label: texts.titleStockRoom,
        iconName: 'file-tray-stacked-outline',
        screen: 'DryerRoomStockReport',
        visible,
      },
      {
        place: 7,
        label: texts.titleVisualRoom,
        iconName: 'pie-chart-outline',
        screen: 'DryerRoomVisualReport',
        visible,
      },
    ],
  },
  notifications: { push: [toCheck], list: [toCheck] },
};
