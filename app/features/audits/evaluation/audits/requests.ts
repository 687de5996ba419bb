import { Endpoints } from '@/config/endpoints';
import { base64Of } from '@/platform/files';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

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
  type StoredAudit,
  storedAudit,
} from './types';

/** What 5S, safety and hygiene audits have alike, each at its own addresses. */
const AUDIT_5S = {
  BRANCH: Endpoints.AUDIT_5S_BRANCH,
  CRITERIA: Endpoints.AUDIT_5S_SET_CRITERIA,
  CRITERIA_DETAIL: Endpoints.AUDIT_5S_SET_CRITERIA_DETAIL,
  LIST: Endpoints.AUDIT_5S_LIST,
  SAVE: Endpoints.AUDIT_5S_EVALUATE,
  DETAIL: Endpoints.AUDIT_5S_DETAIL,
  DELETE: Endpoints.AUDIT_5S_DELETE,
  DELETE_IMAGE: Endpoints.AUDIT_5S_DELETE_FILE,
  LOCATIONS: Endpoints.AUDIT_5S_LOCATIONS,
};
const AUDIT_HS: typeof AUDIT_5S = {
  BRANCH: Endpoints.AUDIT_HS_BRANCH,
  CRITERIA: Endpoints.AUDIT_HS_CRITERIA,
  CRITERIA_DETAIL: Endpoints.AUDIT_HS_CRITERIA_DETAIL,
  LIST: Endpoints.AUDIT_HS_LIST,
  SAVE: Endpoints.AUDIT_HS_UPDATE,
  DETAIL: Endpoints.AUDIT_HS_DETAIL,
  DELETE: Endpoints.AUDIT_HS_DELETE,
  DELETE_IMAGE: Endpoints.AUDIT_HS_DELETE_IMAGE,
  LOCATIONS: Endpoints.AUDIT_HS_LOCATIONS,
};

const { reads, sendsInBackground, deletes, updates, transitions } = requestsOf(PREFIX);

const noAudit = { ...storedAudit, images: [], employees: [], locations: [] };

function auditRequests(stem: string, url: typeof AUDIT_5S) {
  const askAudits = (loaiDG: number, tuNgay: string, denNgay: string) =>
    responseAs([listedAudit], request(fillUrl(url.LIST, { loaiDG }), 'get', { tuNgay, denNgay })).then(
      ({ data, ...reply }) => ({
        ...reply,
        data: data.map(({ id_KiemTra, id = id_KiemTra, idKiemTra = id, ...audit }) => ({
          ...audit,
          idKiemTra,
        })),
      }),
    );
  /** Some back ends return the ID under another name, so the requested one is used. */
  const askDetail = (idKiemTra: number) =>
    responseAs(storedAudit, request(fillUrl(url.DETAIL, { idKiemTra }))).then(
      ({ data, ...reply }): { data: StoredAudit } => ({
        ...reply,
        data: {
          ...data,
          idKiemTra,
          images: data.images.map(({ id = 0, idFile = id, ...image }) => ({ ...image, idFile })),
        },
      }),
    );
  return {
    loadBranch: reads(`${stem}_BRANCH`, () => responseAs([auditedUnit], request(url.BRANCH))),
    loadCriteriaSets: reads(`${stem}_SET_CRITERIA`, () => responseAs([criteriaSet], request(url.CRITERIA))),
    loadAudits: reads(`${stem}_LIST`, askAudits),
    loadLocations: reads(`${stem}_LOCATIONS`, (donViID: number) =>
      responseAs([location], request(url.LOCATIONS, 'get', { donViID })),
    ),
    loadDetail: reads(`${stem}_DETAIL`, askDetail),
    /**
     * Loads what a new audit starts with: its criteria or, if somebody has already saved an audit for this
     * unit, day and set, that audit.
     */
    loadNew: reads(
      `${stem}_NEW`,
      async (loaiDG: number, donViID: number, ngay: string, boTieuChiID: number) => {
        const audits = await askAudits(loaiDG, ngay, ngay);
        for (const { idKiemTra, ...audit } of audits.data) {
          const stored = idKiemTra && audit.donViID === donViID ? await askDetail(idKiemTra) : undefined;
          if (stored?.data.boTieuChiID === boTieuChiID) return stored;
        }
        const criteria = await responseAs(
          [criterion],
          request(fillUrl(url.CRITERIA_DETAIL, { boTieuChiID })),
        );
        return { ...criteria, data: { ...noAudit, boTieuChiID, criteria: criteria.data } };
      },
    ),
    submitSave: updates(
      `${stem}_EVALUATE`,
      (loaiDG: number, audit: SavedAudit, rows: readonly AuditRow[], changed: readonly AuditRow[]) =>
        responseAs(
          { idKiemTra: 0 },
          request(fillUrl(url.SAVE, { loaiDG }), 'post', auditToSend(audit, rows, changed, base64Of)),
        ),
    ),
    deleteImage: deletes(`${stem}_DELETE_FILE`, (idFile: number) =>
      request<void>(fillUrl(url.DELETE_IMAGE, { idFile }), 'delete'),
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
  responseAs([employee], request(Endpoints.AUDIT_5S_EMPLOYEES, 'get', { donViID })),
);

/** Uploads photos of a saved audit, without waiting for its next save. */
export const uploadAuditATVSImage = sendsInBackground(
  'AUDIT_HS_UPLOAD_IMAGE',
  (idKiemTra: number, tieuChiID: number, photos: readonly AuditPhoto[]) =>
    responseAs(
      [{ index: 0, idFile: 0, tenFile: '' }],
      request(
        fillUrl(Endpoints.AUDIT_HS_UPLOAD_IMAGE, { idKiemTra, tieuChiID }),
        'post',
        photosToSend(photos, base64Of, (_, index) => index),
      ),
    ).then(({ data, ...reply }) => ({
      ...reply,
      data: data.map(({ index, ...image }) => ({ ...image, tieuChiID, loaiFile: photos[index].loaiFile })),
    })),
  { keyOf: (_, tieuChiID, photos) => [tieuChiID, ...photos.map(({ id }) => id)].join() },
);

export const loadListAudit5SErrors = reads('AUDIT_5S_ERRORS', (donViID: number) =>
  responseAs([openError], request(Endpoints.AUDIT_5S_ERRORS, 'get', { donViID })),
);
export const loadAuditErrorDetail = reads(
  'AUDIT_5S_ERROR_DETAIL',
  (idKiemTra: number | string, tieuChiID: number | string) =>
    responseAs(errorDetail, request(fillUrl(Endpoints.AUDIT_5S_ERROR_DETAIL, { idKiemTra, tieuChiID }))),
);
export const getAudit5SImage = reads('AUDIT_5S_IMAGE', (idFile: number) =>
  responseAs({ tenFile: '' }, request(fillUrl(Endpoints.AUDIT_5S_IMAGE, { idFile }))),
);
export const audit5SAcceptFixed = transitions(
  'AUDIT_5S_ACCEPT_FIXED',
  (idKiemTra: number | string, tieuChiID: number | string) =>
    request<void>(fillUrl(Endpoints.AUDIT_5S_ERROR_DETAIL, { idKiemTra, tieuChiID }), 'put'),
  { staleCheck: 'same', keyOf: (...error) => error.join() },
);
