/*
 * Converts a referral between its held, edited and saved shapes, and checks the edited one in
 * between. The year is text while it is edited and a number otherwise.
 */
import { readNumber } from '@/utils/numbers';
import { collectErrors } from '@/utils/validation';

import type { GTNSItem, SavedReferral } from './types';

/** Form fields of a referral. */
export const fieldsOf = (held?: GTNSItem) => ({
  id: held?.id,
  hoTen: held?.hoTen ?? '',
  namSinh: String(held?.namSinh || ''),
  soDienThoai: held?.soDienThoai ?? '',
  hocVan: held?.hocVan ?? '',
  khuVuc: held?.idKhuVucLV || undefined,
  diaChi: held?.diaChi ?? '',
  viTriCV: held?.viTriCongViec ?? '',
  gioiThieu: held?.gioiThieuBanThan ?? '',
});
export type ReferralFields = ReturnType<typeof fieldsOf>;

/**
 * Texts of mere spaces count as missing. The year "0" is refused like an empty one, as 0 is falsy.
 */
export const refusalsOfReferral = ({ hoTen, namSinh, soDienThoai, hocVan, khuVuc }: ReferralFields) =>
  collectErrors({
    hoTen: [!hoTen.trim(), 'Thiếu họ tên'],
    namSinh: [!readNumber(namSinh), 'Thiếu năm sinh'],
    soDienThoai: [!soDienThoai.trim(), 'Thiếu số điện thoại'],
    hocVan: [!hocVan.trim(), 'Thiếu học vấn'],
    khuVuc: [!khuVuc, 'Thiếu khu vực làm việc'],
  });

/**
 * The zeros fill in for a missing year or area, which `refusalsOfReferral` refuses.
 */
export const toSave = ({ namSinh, khuVuc = 0, ...texts }: ReferralFields): SavedReferral => ({
  ...texts,
  namSinh: readNumber(namSinh) ?? 0,
  khuVuc,
});
