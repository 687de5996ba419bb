import type { Day } from '@/utils/dates';

import type { Chosen } from './StaffFields';
import type { NewCheck, WCThietBiItem, WCViTriItem } from './types';

export const numbers = [1, 2, 3, 4, 5].map(id => ({ id, lan: `Lần ${id}` }));

export interface CheckForm extends Chosen {
  ten: string;
  viTri?: WCViTriItem;
  lan?: (typeof numbers)[number];
  luc: Day;
}

/** What has to be checked in a restroom: without it nobody could finish the check. */
export const inUse = (devices: readonly WCThietBiItem[]) =>
  devices.filter(({ tinhTrang }) => tinhTrang === 1);

/** Why a check can't be made. */
export function validateCheck(form: CheckForm): string | undefined {
  if (!form.donVi?.donViID) return 'Vui lòng chọn chi nhánh';
  if (!form.phongBan?.phongBanID) return 'Vui lòng chọn phòng ban';
  if (!form.nhanSu?.maNS_ID) return 'Vui lòng chọn người kiểm tra';
  if (!form.ten.trim()) return 'Vui lòng nhập tiêu đề';
  if (!form.viTri?.id_ViTri) return 'Vui lòng chọn vị trí kiểm tra';
  return form.lan ? undefined : 'Vui lòng chọn kiểm tra lần thứ bao nhiêu/ ngày';
}

/** Converts a valid form for the request. */
export function checkOf(form: CheckForm, devices: readonly WCThietBiItem[]): NewCheck {
  const { donVi, nhanSu, ten, viTri, lan, luc } = form as Required<CheckForm>;
  return {
    id_ViTri: viTri.id_ViTri,
    tenKiemTra: ten,
    thoiGianKiemTra: luc.format('YYYY-MM-DD HH:mm:ss'),
    maNS_KT: nhanSu.maNS_ID,
    lanKiemTra: lan.id,
    title: `Kiểm tra vệ sinh 5S: ${ten}`,
    message: `${donVi.tenDonVi}:\nKiểm tra ${viTri.viTri_ThongTin}\n${lan.lan} ${luc.format('YYYY-MM-DD')}`,
    items: devices.map(({ id_ThietBi }) => ({ ID_ThietBi: id_ThietBi, KetQua: 0, GhiChu: null })),
  };
}
