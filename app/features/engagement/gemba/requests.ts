import type { AxiosResponse } from 'axios';

import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormField } from '@/services/formBody';
import { isPermanentError } from '@/services/normalizeError';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { keepSent, sentOf } from '@/services/sentFiles';
import { requestsOf } from '@/store/requests';
import type { Photo } from '@/utils/photos';

import { type FindingDraft, newestDraft, recordOf } from './draft';
import {
  area,
  branchReport,
  employee,
  entryRow,
  finding,
  findingDetail,
  FIX,
  type GembaDetail,
  type GembaImageItem,
  type GembaKind,
  type GembaRecord,
  handlingEntry,
  handlingRow,
  image,
  KINDS,
  notEnteredRow,
  PREFIX,
  PROBLEM,
  unit,
} from './types';
import { weekOf, WHOLE_YEAR } from './weeks';

const { reads, readsInPlace, creates, sendsInBackground, deletes, updates } = requestsOf(PREFIX);

export const askDonViBoPhan = () =>
  responseAs({ donVi: [unit], khuVuc: [area] }, request(Endpoints.GEMBA_DONVI_BOPHAN));

const askList = (tuan: number, nam: number, loaiGemba: number) =>
  responseAs([finding], request(Endpoints.GEMBA_LIST, 'get', { tuan, nam, loaiGemba }));
/**
 * Has a key per week, as the user can scroll on before a response arrives: a newer request would cancel the
 * older one.
 */
export const getListGemba = readsInPlace('GEMBA_GET_LIST', askList, { keyOf: (...asked) => asked });

const PHOTO = 'gemba photo';
/** If the back end returns no URL for a photo that this phone has uploaded, the local file is shown. */
const withAddress = (photo: GembaImageItem) => ({
  ...photo,
  path: photo.path || (sentOf(PHOTO, photo.id)[0]?.uri ?? ''),
});
const keepPhotos = (stored: readonly Pick<GembaImageItem, 'id'>[], photos: readonly Photo[]) =>
  keepSent(
    PHOTO,
    stored.map(({ id }) => id),
    photos,
  );

const askDetail = (id: number) =>
  responseAs(findingDetail, request(fillUrl(Endpoints.GEMBA_DETAIL, { id }))).then(({ data, ...reply }) => ({
    ...reply,
    data: { ...data, images: data.images.map(withAddress) },
  }));
export const getGembaDetail = reads('GEMBA_GET_DETAIL', askDetail);

const isSet = (value: number | undefined) => (value && value > 0 ? value : undefined);

/** What is empty isn't sent. */
const fieldsOf = (record: GembaRecord): FormField[] => [
  ['noiDung', record.noiDung],
  ['donViID', record.donViID],
  ['loaiGemba', isSet(record.loaiGemba)],
  ['khuVucID', isSet(record.khuVucID)],
  ['mucDoID', isSet(record.mucDoID)],
  ['hanXuLy', record.hanXuLy || undefined],
  ['ghiChu', record.ghiChu || undefined],
  ['nguoiXuLy', record.users.join(',') || undefined],
  ['ngayKiemTra', record.ngayKiemTra || undefined],
  ['xacNhanXuLy', record.xacNhanXuLy],
];

const photoFields = (name: string, photos: Photo[]) => photos.map((photo): FormField => [name, photo]);

const imagesOf = (id: number) => fillUrl(Endpoints.GEMBA_IMAGES, { id });
const photosToSend = (loaiHinhAnh: number, images: Photo[]) =>
  formBody([['loaiHinhAnh', loaiHinhAnh], ...photoFields('hinhAnh', images)]);

export const createGemba = creates('GEMBA_CREATE', (record: GembaRecord, problem: Photo[], fix: Photo[]) =>
  responseAs(
    { detail: { id: 0 }, images: [{ id: 0, loaiHinhAnh: 0 }] },
    request(
      Endpoints.GEMBA_CREATE,
      'post',
      formBody([
        ...fieldsOf(record),
        ...photoFields('hinhAnhLoi', problem),
        ...photoFields('hinhAnhKhacPhuc', fix),
      ]),
    ),
  ).then(reply => {
    const storedOf = (kind: number) => reply.data.images.filter(({ loaiHinhAnh }) => loaiHinhAnh === kind);
    keepPhotos(storedOf(PROBLEM), problem);
    keepPhotos(storedOf(FIX), fix);
    return reply;
  }),
);

/** Kind of a finding. If the response doesn't contain it, looks for the list that the finding is in. */
async function kindOf({ id, loaiGemba, tuan, ngayKiemTra, thoiGian_Tao }: GembaDetail['detail']) {
  if (loaiGemba !== undefined) return loaiGemba;
  const { year } = weekOf(ngayKiemTra ?? thoiGian_Tao);
  const isListed = (kind: GembaKind) =>
    askList(tuan, year, kind).then(
      ({ data }) => data.some(row => row.id === id),
      failure => {
        // Not everybody may see every list.
        if (isPermanentError(failure)) return false;
        throw failure;
      },
    );
  const listed = await Promise.all(KINDS.map(isListed));
  return KINDS.find((_, index) => listed[index]);
}

/** Sends the whole finding, with the user's changes merged into the current version. */
export const updateGemba = updates(
  'GEMBA_UPDATE',
  (id: number, draft: FindingDraft, known: readonly FindingDraft[]) =>
    request<unknown>(
      fillUrl(Endpoints.GEMBA_DETAIL, { id }),
      'put',
      askDetail(id).then(async ({ data }) =>
        formBody(fieldsOf(recordOf(await newestDraft(draft, known, data), await kindOf(data.detail)))),
      ),
    ),
);

export const deleteGemba = deletes('GEMBA_DELETE', (id: number) =>
  request<void>(fillUrl(Endpoints.GEMBA_DETAIL, { id }), 'delete'),
);

/** Uploads photos of a saved finding as soon as they are added. */
export const uploadImages = sendsInBackground(
  'GEMBA_UPLOAD_IMAGE',
  (idGemba: number, loaiHinhAnh: typeof PROBLEM | typeof FIX, images: Photo[]) =>
    responseAs(
      { images: [image] },
      request(imagesOf(idGemba), 'put', photosToSend(loaiHinhAnh, images)),
    ).then(({ data, ...reply }) => {
      keepPhotos(data.images, images);
      return { ...reply, data: { images: data.images.map(withAddress) } };
    }),
  { keyOf: (_id, _kind, images) => images.map(({ id }) => id) },
);

export const deleteGembaImage = deletes('GEMBA_DELETE_IMAGE', (idGemba: number, id: number) =>
  request<void>(fillUrl(`${Endpoints.GEMBA_IMAGES}/{image}`, { id: idGemba, image: id }), 'delete'),
);

/** Employees of a unit, or of all units if `donViID` is `undefined`. */
export const searchUser = readsInPlace('GEMBA_SEARCH_USER', (donViID: number | undefined, query: string) =>
  responseAs([employee], request(Endpoints.GEMBA_USERS, 'get', { donViID, query })),
);

/**
 * Without `maNS_ID`, the step is the user's own; otherwise that of another handler, in a finding that the user
 * manages.
 */
const stepOf = (address: string, id: number, status: boolean, maNS_ID: number | undefined) =>
  responseAs(
    { gemba_status: 0 },
    request(
      `${fillUrl(address, { id })}?status=${status}${maNS_ID === undefined ? '' : `&maNS_ID=${maNS_ID}`}`,
      'put',
      { status },
    ),
  );

export const onUserAcceptGemba = updates(
  'GEMBA_ON_ACCEPT',
  (id: number, status: boolean, maNS_ID: number | undefined) =>
    stepOf(Endpoints.GEMBA_ACCEPT, id, status, maNS_ID),
);

export const onUserFinishGemba = updates(
  'GEMBA_ON_FINISH',
  (id: number, status: boolean, maNS_ID: number | undefined) =>
    stepOf(Endpoints.GEMBA_DONE, id, status, maNS_ID),
);

/** Number of findings that each person has entered. */
export const getEntryReport = reads('GEMBA_REPORT_ENTRIES', (tuan: number, nam: number, loaiGemba: number) =>
  responseAs([entryRow], request(Endpoints.GEMBA_REPORT_USER, 'get', { tuan, nam, loaiGemba })),
);

/** Number of findings that each person has handled. */
export const getHandlingReport = reads(
  'GEMBA_REPORT_HANDLING',
  (tuan: number, nam: number, loaiGemba: number) =>
    responseAs(
      [handlingRow],
      request(Endpoints.GEMBA_REPORT_USER, 'get', { tuan, nam, xuLy: true, loaiGemba }),
    ),
);

export const getReportByBranch = reads(
  'GEMBA_REPORT_BRANCH',
  (tuan: number, nam: number, loaiGemba: number) =>
    responseAs(branchReport, request(Endpoints.GEMBA_REPORT_BRANCH, 'get', { tuan, nam, loaiGemba })),
);

export const getReportChuaNhap = reads('GEMBA_REPORT_WEEK', (tuan: number, nam: number) =>
  responseAs([notEnteredRow], request(Endpoints.GEMBA_REPORT_CHUA_NHAP, 'get', { tuan, nam })),
);

/** Findings of a unit, or of all units if `donViID` is 0. */
export const getListGembaReport = reads(
  'GEMBA_GET_LIST_REPORT',
  (tuan: number, nam: number, donViID: number, loaiGemba: number) =>
    responseAs([finding], request(Endpoints.GEMBA_LIST, 'get', { tuan, nam, donViID, loaiGemba })),
);

const askHandling = (tuan: number, nam: number, maNS_ID?: number) =>
  responseAs(
    [handlingEntry],
    request(Endpoints.GEMBA_REPORT_PERSONAL, 'get', { maNS_ID, tuan, nam, daNhap: false }),
  );

/** Includes the previous year, as in January some of its findings are still to be handled. */
async function ofTwoYears<Row>(nam: number, ask: (nam: number) => Promise<AxiosResponse<Row[]>>) {
  const [now, before] = await Promise.all([ask(nam), ask(nam - 1)]);
  return { ...now, data: [...now.data, ...before.data] };
}

/** What somebody has to handle. */
export const getPersonalReport = reads(
  'GEMBA_REPORT_PERSONAL',
  (maNS_ID: number, tuan: number, nam: number) => askHandling(tuan, nam, maNS_ID),
);

/** What the user has recorded in a year and the one before. */
export const getOwnFindings = reads('GEMBA_OWN_FINDINGS', (nam: number) =>
  ofTwoYears(nam, year =>
    responseAs(
      [finding],
      request(Endpoints.GEMBA_REPORT_PERSONAL, 'get', { tuan: WHOLE_YEAR, nam: year, daNhap: true }),
    ),
  ),
);

/** What the user has to handle. */
export const getOwnHandling = reads('GEMBA_OWN_HANDLING', (nam: number) =>
  ofTwoYears(nam, year => askHandling(WHOLE_YEAR, year)),
);

/** Like `getOwnHandling`, but without a loading indicator, for the badge. */
export const countOwnHandling = readsInPlace('GEMBA_COUNT_HANDLING', (nam: number) =>
  ofTwoYears(nam, year => askHandling(WHOLE_YEAR, year)),
);
