import { main } from '@/config/endpoints';
import { base64Of } from '@/platform/files';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../slice';
import { auditToSend, photosToSend } from './rows';
import {
  auditedUnit,
  type AuditPhoto,
  type AuditRow,
  criteriaSet,
  criterion,
  employee,
  errorDetail,
  listedAudit,
  location,
  openError,
  type SavedAudit,
  storedAudit,
} from './types';

/** What 5S, safety and hygiene audits have alike, each at its own addresses. */
const endpoints = (root: string, type = '') => ({
  BRANCH: main(`${root}/units`),
  SET_CRITERIA: main(`${root}/criteria-sets`),
  SET_CRITERIA_DETAIL: main(`${root}/criteria-sets/{boTieuChiID}`),
  LIST: main(`${root}/audits${type}`),
  EVALUATE: main(`${root}/audits${type}`),
  DETAIL: main(`${root}/audit/{idKiemTra}`),
  DELETE: main(`${root}/audit/{idKiemTra}`),
  DELETE_FILE: main(`${root}/images/{idFile}`),
  LOCATIONS: main(`${root}/locations`),
});
const AUDIT_5S = endpoints('evaluation/5s', '/{loaiDG}');
const AUDIT_HS = endpoints('evaluation/hygiene');

const AUDIT_5S_EMPLOYEES = main('evaluation/5s/employees');
const AUDIT_5S_ERRORS = main('evaluation/5s/errors');
const AUDIT_5S_ERROR_DETAIL = main('evaluation/5s/errors/{idKiemTra}/{tieuChiID}');
const AUDIT_5S_IMAGE = main('evaluation/5s/images/{idFile}');
const AUDIT_HS_UPLOAD_IMAGE = main('evaluation/hygiene/audit/{idKiemTra}/{tieuChiID}/images');

const { reads, adds, addsAside, deletes, sets } = requestsOf(PREFIX);

const noAudit = { ...storedAudit, images: [], employees: [], locations: [] };

function auditRequests(stem: string, url: typeof AUDIT_5S) {
  return {
    loadBranch: reads(`${stem}_BRANCH`, () => told([auditedUnit], request(url.BRANCH))),
    loadCriteriaSets: reads(`${stem}_SET_CRITERIA`, () => told([criteriaSet], request(url.SET_CRITERIA))),
    loadAudits: reads(`${stem}_LIST`, (loaiDG: number, tuNgay: string, denNgay: string) =>
      told([listedAudit], request(fillUrl(url.LIST, { loaiDG }), 'get', { tuNgay, denNgay })),
    ),
    loadLocations: reads(`${stem}_LOCATIONS`, (donViID: number) =>
      told([location], request(url.LOCATIONS, 'get', { donViID })),
    ),
    /** Of an audit that is yet to be made the criteria alone. */
    loadDetail: reads(`${stem}_DETAIL`, (idKiemTra: number | undefined, boTieuChiID: number) =>
      idKiemTra
        ? told(storedAudit, request(fillUrl(url.DETAIL, { idKiemTra })))
        : told([criterion], request(fillUrl(url.SET_CRITERIA_DETAIL, { boTieuChiID }))).then(reply => ({
            ...reply,
            data: { ...noAudit, boTieuChiID, criteria: reply.data },
          })),
    ),
    submitSave: adds(
      `${stem}_EVALUATE`,
      (loaiDG: number, audit: SavedAudit, rows: readonly AuditRow[], changed: readonly AuditRow[]) =>
        told(
          { idKiemTra: 0 },
          request(fillUrl(url.EVALUATE, { loaiDG }), 'post', auditToSend(audit, rows, changed, base64Of)),
        ),
    ),
    deleteImage: deletes(
      `${stem}_DELETE_FILE`,
      (idFile: number) => request<void>(fillUrl(url.DELETE_FILE, { idFile }), 'delete'),
      { per: idFile => idFile },
    ),
    deleteAudit: deletes(`${stem}_DELETE`, (idKiemTra: number) =>
      request<void>(fillUrl(url.DELETE, { idKiemTra }), 'delete'),
    ),
  };
}
export type AuditRequests = ReturnType<typeof auditRequests>;

export const audit5S = auditRequests('AUDIT_5S', AUDIT_5S);
export const auditATVS = auditRequests('AUDIT_HS', AUDIT_HS);

export const loadEmployees = reads('AUDIT_5S_EMPLOYEES', (donViID: number) =>
  told([employee], request(AUDIT_5S_EMPLOYEES, 'get', { donViID })),
);

/** Of an audit that is stored: they needn't wait for its next save. */
export const uploadAuditATVSImage = addsAside(
  'AUDIT_HS_UPLOAD_IMAGE',
  (idKiemTra: number, tieuChiID: number, photos: readonly AuditPhoto[]) =>
    told(
      [{ index: 0, idFile: 0, tenFile: '' }],
      request(
        fillUrl(AUDIT_HS_UPLOAD_IMAGE, { idKiemTra, tieuChiID }),
        'post',
        photosToSend(photos, base64Of, (_, place) => place),
      ),
    ).then(({ data, ...reply }) => ({
      ...reply,
      data: data.map(({ index, ...image }) => ({ ...image, tieuChiID, loaiFile: photos[index].loaiFile })),
    })),
  { per: (_, tieuChiID, photos) => [tieuChiID, ...photos.map(({ id }) => id)].join() },
);

export const loadListAudit5SErrors = reads('AUDIT_5S_ERRORS', (donViID: number) =>
  told([openError], request(AUDIT_5S_ERRORS, 'get', { donViID })),
);
export const loadAuditErrorDetail = reads(
  'AUDIT_5S_ERROR_DETAIL',
  (idKiemTra: number | string, tieuChiID: number | string) =>
    told(errorDetail, request(fillUrl(AUDIT_5S_ERROR_DETAIL, { idKiemTra, tieuChiID }))),
);
export const getAudit5SImage = reads('AUDIT_5S_IMAGE', (idFile: number) =>
  told({ tenFile: '' }, request(fillUrl(AUDIT_5S_IMAGE, { idFile }))),
);
export const audit5SAcceptFixed = sets(
  'AUDIT_5S_ACCEPT_FIXED',
  (idKiemTra: number | string, tieuChiID: number | string) =>
    request<void>(fillUrl(AUDIT_5S_ERROR_DETAIL, { idKiemTra, tieuChiID }), 'put'),
  { per: (...error) => error.join() },
);
