import { AppStore } from '@/store/AppStore';
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { DocumentDetailSlice, DocumentsSlice } from './slice';
import { texts } from './texts';

const slices = [DocumentsSlice, DocumentDetailSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      document: (typeof texts)['document'];
      documentDetails: (typeof texts)['documentDetails'];
    }
    interface Routes {
      Documents: undefined;
      DocumentDetails: { data: { id: number | string } };
    }
  }
}

/** Only office staff have the menu entry; they are also notified of new documents. */
const isOffice = () => AppStore.getState().AuthReducer.user?.isNhanVien === true;

/** The company's internal documents, with their files. */
export const internalDocuments: Feature = {
  key: 'office/document',
  slices,
  texts,
  records: { DocumentDetails: ({ data }) => data.id },
  routes: {
    Documents: () => import('./screens/Documents'),
    DocumentDetails: () => import('./screens/DocumentDetails'),
  },
  menus: {
    Menu: [
      {
        place: 4,
        label: texts.document.title,
        iconName: 'file-text-o',
        screen: 'Documents',
        visible: isOffice,
      },
    ],
  },
  notifications: {
    push: [{ is: ['vbnb'], route: 'DocumentDetails', params: data => ({ data }) }],
    list: [
      {
        is: ['vbnb'],
        route: 'DocumentDetails',
        params: ({ id, trichDan }) => ({ data: { id, trichDan } }),
      },
    ],
  },
};
