import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { VPSDocumentItem, VPSFilterCatalogs } from './types';

const noCatalogs: VPSFilterCatalogs = { nguonVanBan: [], loaiVanBan: [], donViPhatHanh: [] };

export const VPSSlice = featureSlice('VPS_', {
  data: emptyPage<VPSDocumentItem>(),
  dataChoDuyet: emptyPage<VPSDocumentItem>(),
  data_DaDuyet: emptyPage<VPSDocumentItem>(),
  /** Whether these two lists have to be reloaded, as after the user has closed a document. */
  reload_ChoDuyetTab: true,
  reload_DaDuyetTab: true,
  countVBChoDuyet: 0,
  dm_filter: noCatalogs,
  /** "Bearer …"; empty while not signed in to the digital office. */
  tokenApi: '',
});

export const { updateVPS_State } = VPSSlice.actions;
