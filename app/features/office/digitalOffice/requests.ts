import { Endpoints } from '@/config/endpoints';
import { EnvConfig } from '@/config/EnvConfig';
import { downloadFile } from '@/services/downloadFile';
import { fillUrl } from '@/services/fillUrl';
import { Failure } from '@/services/normalizeError';
import { request } from '@/services/request';
import { coerceTo, mapResponse, responseAs } from '@/services/response/responseAs';
import { isNullOrEmpty } from '@/utils/common';
import { extensionOf } from '@/utils/fileTypes';

import { addressesIn, approversIn, formEncoded, kindPath } from './rules';
import * as T from './types';

/** One password for every user: the digital office trusts the app to say who has signed in. */
export const logIn = (Username: string) =>
  responseAs(
    T.tokenReply,
    request(
      Endpoints.LOGIN_VPS,
      'post',
      formEncoded({ Username, Password: EnvConfig.VPS_GRANT_PASSWORD, grant_type: 'password' }),
      { withAuth: false, headers: { 'Content-Type': 'application/x-www-form-urlencoded' } },
    ),
  );

/** The digital office may reject a request with status 200. */
function accepted(reply: unknown, code = 'VPS_11') {
  const { error } = (reply ?? {}) as { error?: unknown };
  if (!isNullOrEmpty(error)) throw new Failure(code, String(error));
  return reply;
}

const get = <R>(read: (reply: unknown) => R, token: string, url: string, query: object | null = null) =>
  mapResponse(read, request(url, 'get', query, { withAuth: false, headers: { Authorization: token } }));

/** A missing list is an empty one; anything else in its place can't be read. */
const rowsLike =
  <R>(row: R) =>
  (reply: unknown) => {
    if (!Array.isArray(accepted(reply)) && !isNullOrEmpty(reply))
      throw new Failure('VPS_09', 'Chưa đọc được dữ liệu của Văn phòng số. Vui lòng thử lại.');
    return coerceTo([row], reply);
  };

/**
 * Returns `undefined` if the response has no record, as for deleted documents: there is nothing to show or
 * decide on.
 */
const recordLike =
  <R>(record: R, code?: string) =>
  (reply: unknown) =>
    accepted(reply, code) && typeof reply === 'object' ? coerceTo(record, reply) : undefined;

export const getDepartments = (token: string) =>
  get(rowsLike(T.department), token, `${Endpoints.VPS_DM_FILTER}/DanhMucBoPhan`, { idCapCha: 0 });

export const getCatalog = (token: string, maDanhMuc: 'LoaiVanBan' | 'NguonVanBan') =>
  get(rowsLike(T.catalogItem), token, `${Endpoints.VPS_DM_FILTER}/danhmuc`, { maDanhMuc });

export const getWaitingCounts = (token: string) =>
  get(recordLike(T.waitingCounts), token, `${Endpoints.VPS_DM_FILTER}/SoLuongVanBanChoDuyet`);

type Page = T.VPSSearch & { page: number };

export const search = (token: string, query: Page) =>
  get(rowsLike(T.documentItem), token, Endpoints.VPS_TRA_CUU_CHUNG, query);

export const searchPending = (token: string, query: Page) =>
  get(rowsLike(T.documentItem), token, Endpoints.VPS_TRA_CUU_CHO_DUYET_2, query);

export const searchTemplates = (token: string, query: object) =>
  get(reply => accepted(reply), token, Endpoints.VPS_TRA_CUU_VBM, query);

/** The digital office wants addresses that name the kind of document in lower case. */
const ofKind = (template: string, { ID_Nguon }: T.VPSDocumentKey) =>
  fillUrl(template.toLowerCase(), { path: kindPath(ID_Nguon) });

const readDetail = (code?: string) => (reply: unknown) => {
  const detail = recordLike(T.documentDetail, code)(reply);
  return detail && { ...detail, approvers: approversIn(detail) };
};

export const getDetail = (token: string, key: T.VPSDocumentKey) =>
  get(readDetail(), token, ofKind(Endpoints.VPS_ALL_DETAIL, key), { id: key.Id_VanBan });

export const getFiles = (token: string, key: T.VPSDocumentKey) =>
  get(
    reply => addressesIn(rowsLike<unknown>(undefined)(reply)),
    token,
    ofKind(Endpoints.VPS_ALL_DS_FILE_DINH_KEM, key),
    { id: key.Id_VanBan },
  );

export function getAppraisal(token: string, key: T.VPSDocumentKey) {
  const own: Record<string, string> = {
    vanbanden: Endpoints.VPS_VB_DEN_TIEP_NHAN_DETAIL,
    vanbandi: Endpoints.VPS_VB_DI_CHUYEN_TIEP_DETAIL,
  };
  const url = own[kindPath(key.ID_Nguon)] ?? ofKind(Endpoints.VPS_ALL_THAM_DINH_DETAIL, key);
  return get(readDetail('VPS_10'), token, url, { id: key.Id_VanBan });
}

const readButtons = recordLike({} as T.VPSButtons);

/** `null` means that there are no buttons, not that loading has failed. */
export const getButtons = (token: string, key: T.VPSDocumentKey) =>
  get(reply => readButtons(reply ?? {}), token, ofKind(Endpoints.VPS_ALL_DS_BTN_THAM_DINH, key), {
    ID: key.Id_VanBan,
  });

export const getStaff = (token: string, query: { idBoPhan: number }) =>
  get(rowsLike(T.staffMember), token, Endpoints.VPS_DS_NHAN_VIEN_BO_PHAN, query);

const hostOf = (address: string) => {
  try {
    return new URL(address).host;
  } catch {
    return undefined;
  }
};

/** The digital office returns "http:" URLs even if it is reachable only by "https:". */
const secured = (address: string) => address.replace(/^http:/i, new URL(EnvConfig.VPS_DOMAIN).protocol);

/** The document itself names the address: the token goes to the digital office alone. */
export function sendAction(token: string, record: T.VPSActionRecord) {
  const url = secured(String(record.Url));
  if (hostOf(url) !== hostOf(EnvConfig.VPS_DOMAIN))
    throw new Failure('VPS_09', 'Địa chỉ xử lý không thuộc văn phòng số');
  return responseAs(
    T.actionReply,
    request(
      `${url}?${formEncoded(record)}`,
      'post',
      {},
      { withAuth: false, headers: { Authorization: token } },
    ),
  );
}

export const getAttachment = (address: string) =>
  downloadFile(secured(address), `temporaryfile.${extensionOf(address)}`);
