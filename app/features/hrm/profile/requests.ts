import { Endpoints } from '@/config/endpoints';
import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { mapResponse, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';
import { pick } from '@/utils/merge';

import { HrmSlice } from '../slice';
import { PREFIX } from '../types';
import { withEntered } from './sentEntries';
import {
  type ChangeableSection,
  type FormerEmployerRecord,
  type ProfileSection,
  readSections,
  relationKind,
  relativeCandidate,
  type RelativeRecord,
} from './types';

const { reads, readsInBackground, creates, deletes, updates } = requestsOf(PREFIX, HrmSlice);

const askSections = (query: { maNS_ID: number }) =>
  mapResponse(
    reply => withEntered(query.maNS_ID, readSections(reply)),
    request(Endpoints.HRM_DETAIL, 'get', query),
  );
export const getHrm_Detail = reads('HRM_GET_DETAIL', askSections, { keyOf: ({ maNS_ID }) => maNS_ID });
/** Only a form needs them: the record can be read meanwhile. */
export const getHrm_Relatives = readsInBackground('HRM_GET_RELATIVE', () =>
  responseAs([relationKind], request(Endpoints.HRM_RELATIVES)),
);
export const onSearchRelativeHrm = reads('HRM_SEARCH_RELATIVE_QEL', (query: { maNS: string }) =>
  responseAs([relativeCandidate], request(Endpoints.HRM_SEARCH_RELATIVE_QEL, 'get', query)),
);

export const SUCCESS = 'SUCCESS';
/** `SUCCESS` where the change was made; anything else refuses it. */
const outcome = { message: '' };
export type Outcome = typeof outcome;

/** Finds a relative or former employer by ID. */
export const entryIn = (sections: ProfileSection[], type: ChangeableSection['type'], id: number) =>
  sections
    .flatMap<ChangeableSection['data'][number]>(section => (section.type === type ? section.data : []))
    .find(entry => entry.id === id);

/** `maNS_ID` tells whose record it becomes a part of. */
export const addsRecord = <R extends object>(name: string, address: string) =>
  creates(name, ({ maNS_ID, param }: { param: R; maNS_ID: number }) =>
    responseAs(outcome, request(fillUrl(`${address}?maNS_ID={maNS_ID}`, { maNS_ID }), 'post', param)),
  );

interface Edit<R> {
  id: number;
  param: R;
  /**
   * Versions that the user knows: the one they started from, and those they have sent without getting a
   * response.
   */
  known: readonly R[];
  maNS_ID: number;
}
/** The request replaces the whole entry, so it is merged with what others have changed meanwhile. */
export const setsRecord = <R extends object>(
  name: string,
  address: string,
  type: ChangeableSection['type'],
  texts: ConflictLabels<R>,
) =>
  updates(
    name,
    ({ id, param, known, maNS_ID }: Edit<R>) => {
      const newest = askSections({ maNS_ID }).then(({ data }) => {
        const held = entryIn(data, type, id);
        const stored = held ? (pick(held as R, Object.keys(param) as (keyof R)[]) as R) : known[0];
        return resolveConflicts(param, known, stored, texts);
      });
      return responseAs(outcome, request(fillUrl(address, { id }), 'put', newest));
    },
    { keyOf: ({ id }) => id },
  );
const deletesRecord = (name: string, address: string) =>
  deletes(name, ({ id }: { id: number }) => responseAs(outcome, request(fillUrl(address, { id }), 'delete')));

export const onAddHrm_Relative = addsRecord<RelativeRecord>('HRM_ADD_RELATIVE', Endpoints.HRM_ADD_RELATIVES);
export const onEditHrm_Relative = setsRecord<RelativeRecord>(
  'HRM_EDIT_RELATIVE',
  Endpoints.HRM_EDIT_RELATIVES,
  'family',
  {
    maNS_ID: ({ maNS_ID, hoTen }) => `Là nhân sự của công ty: ${maNS_ID ? hoTen : 'Không'}`,
    quanHeID: () => 'Quan hệ',
    hoTen: 'Họ tên',
    ngaySinh: 'Ngày sinh',
    gioiTinh: ({ gioiTinh }) => `Giới tính: ${gioiTinh ? 'Nam' : 'Nữ'}`,
    dienThoai: 'Số điện thoại',
    soCMT: 'Số CCCD',
    diaChi: 'Địa chỉ',
  },
);
export const onDeleteHrm_Relative = deletesRecord('HRM_DEL_RELATIVE', Endpoints.HRM_DEL_RELATIVES);
export const onAddHrm_CongTyCu = addsRecord<FormerEmployerRecord>(
  'HRM_ADD_CONG_TY_CU',
  Endpoints.HRM_ADD_CONG_TY_CU,
);
export const onEditHrm_CongTyCu = setsRecord<FormerEmployerRecord>(
  'HRM_EDIT_CONG_TY_CU',
  Endpoints.HRM_EDIT_CONG_TY_CU,
  'companies',
  {
    tenCongTy: 'Tên công ty',
    congViec: 'Công việc',
    tuNgay: 'Từ ngày',
    denNgay: 'Đến ngày',
    lyDoNghi: 'Lý do nghỉ',
  },
);
export const onDeleteHrm_CongTyCu = deletesRecord('HRM_DEL_CONG_TY_CU', Endpoints.HRM_DEL_CONG_TY_CU);
