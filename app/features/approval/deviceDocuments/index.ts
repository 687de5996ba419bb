import { AppImages } from '@/config/AppImages';
import type { SlicesState } from '@/store/createReducer';

import { fields, type NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { texts } from '../texts';
import { DeviceTransferSlice } from './slice';
import type { ExportBillId, TransferId } from './types';

const slices = [DeviceTransferSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      DeviceTransfer: undefined;
      DeviceTransferDetail: TransferId;
      DeviceExportBill: undefined;
      DeviceExportDetail: ExportBillId;
    }
  }
}

const transfer: NotificationRule = {
  has: 'deviceTransfer',
  route: 'DeviceTransferDetail',
  params: fields('id_QuyetDinh'),
};
const exportBill: NotificationRule = {
  has: 'deviceExport',
  route: 'DeviceExportDetail',
  params: fields('id_PhieuXuat'),
};

export const deviceDocuments: Feature = {
  key: 'approval/deviceDocuments',
  slices,
  menus: {
    HomeApproval: [
      { place: 3, label: texts.deviceTransfer, imageAssets: AppImages.iconDevice, screen: 'DeviceTransfer' },
      {
        place: 4,
        label: 'Phiếu xuất thiết bị',
        imageAssets: AppImages.iconTruck,
        screen: 'DeviceExportBill',
      },
    ],
  },
  notifications: {
    push: [
      { ...transfer, under: 'DeviceTransfer', delay: 500 },
      { ...exportBill, under: 'DeviceExportBill', delay: 500 },
    ],
    list: [transfer, exportBill],
  },
  routes: {
    DeviceTransfer: () => import('./screens/DeviceTransfer'),
    DeviceTransferDetail: () => import('./screens/DeviceTransferDetail'),
    DeviceExportBill: () => import('./screens/DeviceExportBill'),
    DeviceExportDetail: () => import('./screens/DeviceExportDetail'),
  },
};
