import { Endpoints } from '@/config/endpoints';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { asCame } from '@/store/asCame';
import { told } from '@/store/told';
import type { Photo } from '@/utils/photos';

import { type ReportQuery, reportRows, type SafetyAreaItem } from './types';

export const getPermission = () => request<unknown>(Endpoints.SAFETY_BOOK_PERMISSION);

export const getReport = (query: ReportQuery, iPage: number) =>
  told(reportRows, request(Endpoints.SAFETY_BOOK_LIST_REPORT, 'get', { ...query, iPage }));

export function updateStatus(item: SafetyAreaItem, ketQua: number) {
  const { id_KiemTra, id_ChiTiet, id_NhomTieuChi, id_KhuVuc, idStatusLevel = null } = asCame(item);
  const body = { id_KiemTra, id_ChiTiet, id_NhomTieuChi, id_KhuVuc, idStatusLevel, ketQua };
  return request<void>(Endpoints.SAFETY_BOOK_UPDATE_DETAIL_STATUS, 'post', body);
}

/** Where a photo belongs is told by its name: the check, the area and the name it had. */
const photoName = ({ id_KiemTra, id_KhuVuc }: SafetyAreaItem, { name, uri }: Photo) =>
  [id_KiemTra, id_KhuVuc, name || uri.split('/').at(-1)].join('@');

export interface AreaPhoto {
  item: SafetyAreaItem;
  photo: Photo;
}

const detailOf = ({ item, photo }: AreaPhoto) => {
  const { id_ChiTiet, id_KiemTra, id_KhuVuc } = asCame(item);
  const { id, uri, type: mime = 'image/jpeg', size } = photo;
  const name = photoName(item, photo);
  const file = { id, fileUri: uri, uri, name, fileName: name, fileType: 'image', mime, size };
  return { id_ChiTiet, id_KiemTra, id_KhuVuc, filesDetail: [file] };
};

function photoForm(photos: AreaPhoto[], id_KiemTra: number): FormField[] {
  const dataPost = photos.map(detailOf);
  return [
    ...dataPost
      .flatMap(({ filesDetail }) => filesDetail)
      .map(({ uri, name, mime }): FormField => ['files', { uri, name, type: mime }]),
    ['dataPost', JSON.stringify(dataPost)],
    ['id_KiemTra', id_KiemTra],
  ];
}

export const updateImage = (item: SafetyAreaItem, photo: Photo) =>
  request<void>(
    Endpoints.SAFETY_BOOK_UPDATE_DETAIL_IMAGE,
    'post',
    formBody([...photoForm([{ item, photo }], item.id_KiemTra), ['id_ChiTiet', item.id_ChiTiet]]),
  );

export const updateResults = (id_KiemTra: number, photos: AreaPhoto[]) =>
  request<void>(Endpoints.SAFETY_BOOK_UPDATE, 'post', formBody(photoForm(photos, id_KiemTra)));
