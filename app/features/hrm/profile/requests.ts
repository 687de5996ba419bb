import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told, toldBy } from '@/store/told';

import { HrmSlice } from '../slice';
import { PREFIX } from '../types';
import {
  type FormerEmployerRecord,
  readSections,
  relationKind,
  relativeCandidate,
  type RelativeRecord,
} from './types';

const { reads, readsAside, adds, deletes, sets } = requestsOf(PREFIX, HrmSlice);

export const getHrm_Detail = reads(
  'HRM_GET_DETAIL',
  (query: { maNS_ID: number }) => toldBy(readSections, request(Endpoints.HRM_DETAIL, 'get', query)),
  { per: ({ maNS_ID }) => maNS_ID },
);
/** Only a form needs them: the record can be read meanwhile. */
export const getHrm_Relatives = readsAside('HRM_GET_RELATIVE', () =>
  told([relationKind], request(Endpoints.HRM_RELATIVES)),
);
export const onSearchRelativeHrm = reads('HRM_SEARCH_RELATIVE_QEL', (query: { maNS: string }) =>
  told([relativeCandidate], request(Endpoints.HRM_SEARCH_RELATIVE_QEL, 'get', query)),
);

/** "SUCCESS" where the change was made; anything else refuses it. */
const outcome = { message: '' };
export type Outcome = typeof outcome;

/** `maNS_ID` tells whose record it becomes a part of. */
export const addsRecord = <R>(name: string, address: string) =>
  adds(name, ({ maNS_ID, param }: { param: R; maNS_ID: number }) =>
    told(outcome, request(fillUrl(`${address}?maNS_ID={maNS_ID}`, { maNS_ID }), 'post', param)),
  );
const ofEntry = { per: ({ id }: { id: number }) => id };
export const setsRecord = <R>(name: string, address: string) =>
  sets(
    name,
    ({ id, param }: { id: number; param: R }) =>
      told(outcome, request(fillUrl(address, { id }), 'put', param)),
    ofEntry,
  );
const deletesRecord = (name: string, address: string) =>
  deletes(
    name,
    ({ id }: { id: number }) => told(outcome, request(fillUrl(address, { id }), 'delete')),
    ofEntry,
  );

export const onAddHrm_Relative = addsRecord<RelativeRecord>('HRM_ADD_RELATIVE', Endpoints.HRM_ADD_RELATIVES);
export const onEditHrm_Relative = setsRecord<RelativeRecord>(
  'HRM_EDIT_RELATIVE',
  Endpoints.HRM_EDIT_RELATIVES,
);
export const onDeleteHrm_Relative = deletesRecord('HRM_DEL_RELATIVE', Endpoints.HRM_DEL_RELATIVES);
export const onAddHrm_CongTyCu = addsRecord<FormerEmployerRecord>(
  'HRM_ADD_CONG_TY_CU',
  Endpoints.HRM_ADD_CONG_TY_CU,
);
export const onEditHrm_CongTyCu = setsRecord<FormerEmployerRecord>(
  'HRM_EDIT_CONG_TY_CU',
  Endpoints.HRM_EDIT_CONG_TY_CU,
);
export const onDeleteHrm_CongTyCu = deletesRecord('HRM_DEL_CONG_TY_CU', Endpoints.HRM_DEL_CONG_TY_CU);
