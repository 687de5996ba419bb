import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { fields, has, type NotificationRules } from '../../notification/rules';
import type { ExportBillId, TransferId } from './actions';
import { DeviceTransferSlice } from './slice';

const slices = { DeviceTransferReducer: DeviceTransferSlice };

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

const transfer = {
  fits: has('deviceTransfer'),
  route: 'DeviceTransferDetail',
  params: fields('id_QuyetDinh'),
};
const exportBill = {
  fits: has('deviceExport'),
  route: 'DeviceExportDetail',
  params: fields('id_PhieuXuat'),
};

const notifications: NotificationRules = {
  push: [
    { place: 120, ...transfer, under: 'DeviceTransfer', delay: 500 },
    { place: 130, ...exportBill, under: 'DeviceExportBill', delay: 500 },
  ],
  list: [
    { place: 150, ...transfer },
    { place: 160, ...exportBill },
  ],
};

export const deviceDocuments: Feature = {
  key: 'approval/deviceDocuments',
  slices,
  notifications,
  routes: {
    DeviceTransfer: () => import('./screens/DeviceTransfers'),
    DeviceTransferDetail: () => import('./screens/DeviceTransfer'),
    DeviceExportBill: () => import('./screens/DeviceExportBills'),
    DeviceExportDetail: () => import('./screens/DeviceExportBill'),
  },
};
