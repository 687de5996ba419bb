import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX, type VPSDocumentItem, type VPSFilterCatalogs } from './types';

const CLEAR_DATA = `${PREFIX}VPS_CLEAR_DATA`;

const noCatalogs: VPSFilterCatalogs = { nguonVanBan: [], loaiVanBan: [], donViPhatHanh: [] };

const nothing = {
  data: emptyPage<VPSDocumentItem>(),
  dataChoDuyet: emptyPage<VPSDocumentItem>(),
  data_DaDuyet: emptyPage<VPSDocumentItem>(),
  /** Whether these two lists are still to be read since the user left a document of theirs. */
  reload_ChoDuyetTab: true,
  reload_DaDuyetTab: true,
  countVBChoDuyet: 0,
  dm_filter: noCatalogs,
  /** "Bearer …"; empty while not signed in to the digital office. */
  tokenApi: '',
};

export const VPSSlice = featureSlice('VPS_', PREFIX, 'VPS', nothing, {
  handlers: { [CLEAR_DATA]: () => ({ ...nothing, requesting: false, errorCode: 0, errorMessage: '' }) },
});

export const { updateVPS_State } = VPSSlice.actions;

/** Forgets everything, the sign-in to the digital office too. */
export const clearData = () => ({ type: CLEAR_DATA });
