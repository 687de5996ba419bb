import { navigate } from '@/navigation/NavigationService';
import type { SlicesState } from '@/store/createReducer';

import type { NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { showDocument } from './permissions';
import { VPSSlice } from './slice';
import type { VPSDocumentKey } from './types';

const slices = [VPSSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      VPS: undefined;
      VanPhongSo_ChoDuyet: undefined;
      VanPhongSo_ChoDuyetDetail: { data: VPSDocumentKey };
      VanPhongSo: { data: VPSDocumentKey & { from?: string } };
    }
  }
}

const officeDocument: NotificationRule = {
  is: ['VAN_PHONG_SO'],
  route: 'VanPhongSo',
  params: ({ id, loaiVanBan }) => ({
    data: { Id_VanBan: id, ID_Nguon: loaiVanBan, from: 'notification' },
  }),
};

/** The digital office: the company's papers, and those that wait for the user's decision. */
export const digitalOffice: Feature = {
  key: 'office/digitalOffice',
  slices,
  records: { VanPhongSo: ({ data }) => `${data.ID_Nguon} ${data.Id_VanBan}` },
  routes: {
    VanPhongSo: () => import('./screens/VanPhongSo'),
    VanPhongSo_ChoDuyet: () => import('./screens/VanPhongSo_ChoDuyet'),
    VanPhongSo_ChoDuyetDetail: () => import('./screens/VanPhongSo_ChoDuyetDetail'),
  },
  functions: [{ name: 'Văn phòng số', screen: 'VanPhongSo', image: 'iconDocument' }],
  openTile: { VanPhongSo: () => navigate('VPS') },
  tabs: [
    {
      name: 'VPS',
      position: 2,
      visible: showDocument,
      label: 'Văn bản',
      icon: { set: 'fa', name: 'file-word-o', grow: -2 },
      screen: () => import('./screens/VPSSearchScreen'),
    },
  ],
  notifications: {
    push: [{ ...officeDocument, delay: 500 }],
    list: [{ ...officeDocument, delay: 200 }],
  },
};
