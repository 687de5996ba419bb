import { differs } from '@/components/unsaved/differs';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told, toldBy } from '@/store/told';

import { HrmSlice } from '../slice';
import { PREFIX } from '../types';
import {
  type FormerEmployer,
  type FormerEmployerRecord,
  readSections,
  relationKind,
  type Relative,
  relativeCandidate,
  type RelativeRecord,
} from './types';

const { reads, readsAside, adds, deletes, sets } = requestsOf(PREFIX, HrmSlice);

const askSections = (query: { maNS_ID: number }) =>
  toldBy(readSections, request(Endpoints.HRM_DETAIL, 'get', query));
export const getHrm_Detail = reads('HRM_GET_DETAIL', askSections, { per: ({ maNS_ID }) => maNS_ID });
/** Only a form needs them: the record can be read meanwhile. */
export const getHrm_Relatives = readsAside('HRM_GET_RELATIVE', () =>
  told([relationKind], request(Endpoints.HRM_RELATIVES)),
);
export const onSearchRelativeHrm = reads('HRM_SEARCH_RELATIVE_QEL', (query: { maNS: string }) =>
  told([relativeCandidate], request(Endpoints.HRM_SEARCH_RELATIVE_QEL, 'get', query)),
);

export const SUCCESS = 'SUCCESS';
/** `SUCCESS` where the change was made; anything else refuses it. */
const outcome = { message: '' };
export type Outcome = typeof outcome;

/** The number of somebody's entry that says all that one of these does. */
async function idOfEntry(maNS_ID: number, wanted: object[]) {
  const { data: sections } = await askSections({ maNS_ID });
  const entries = sections.flatMap<Relative | FormerEmployer>(section =>
    section.type === 'family' || section.type === 'companies' ? section.data : [],
  );
  return entries.find(held => wanted.some(entry => !differs({ ...held, ...entry }, held)))?.id;
}

/** `maNS_ID` tells whose record it becomes a part of; at the other address it is changed there. */
export const addsRecord = <R extends object>(name: string, address: string, changedAt: string) =>
  adds(name, ({ maNS_ID, param }: { param: R; maNS_ID: number }) =>
    told(
      outcome,
      request(fillUrl(`${address}?maNS_ID={maNS_ID}`, { maNS_ID }), 'post', param, {
        asChange: async (stored: Partial<Outcome> | null, _, first: R) => {
          // What was refused isn't there.
          if (stored?.message !== SUCCESS) return { data: param };
          const id = await idOfEntry(maNS_ID, [first, param]);
          return id ? { url: fillUrl(changedAt, { id }), method: 'put', data: param } : undefined;
        },
      }),
    ),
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

export const onAddHrm_Relative = addsRecord<RelativeRecord>(
  'HRM_ADD_RELATIVE',
  Endpoints.HRM_ADD_RELATIVES,
  Endpoints.HRM_EDIT_RELATIVES,
);
export const onEditHrm_Relative = setsRecord<RelativeRecord>(
  'HRM_EDIT_RELATIVE',
  Endpoints.HRM_EDIT_RELATIVES,
);
export const onDeleteHrm_Relative = deletesRecord('HRM_DEL_RELATIVE', Endpoints.HRM_DEL_RELATIVES);
export const onAddHrm_CongTyCu = addsRecord<FormerEmployerRecord>(
  'HRM_ADD_CONG_TY_CU',
  Endpoints.HRM_ADD_CONG_TY_CU,
  Endpoints.HRM_EDIT_CONG_TY_CU,
);
export const onEditHrm_CongTyCu = setsRecord<FormerEmployerRecord>(
  'HRM_EDIT_CONG_TY_CU',
  Endpoints.HRM_EDIT_CONG_TY_CU,
);
export const onDeleteHrm_CongTyCu = deletesRecord('HRM_DEL_CONG_TY_CU', Endpoints.HRM_DEL_CONG_TY_CU);
