import type { Day } from '@/utils/dates';

import type { Chosen } from './StaffFields';
import type { NewCheck, WCThietBiItem, WCViTriItem } from './types';

/** Where it is, with what has to be checked there. */
export interface Place {
  viTri: WCViTriItem | undefined;
  devices: readonly WCThietBiItem[];
}

export const numbers = [1, 2, 3, 4, 5].map(id => ({ id, lan: `Lần ${id}` }));

export interface CheckForm extends Chosen {
  ten: string;
  lan?: (typeof numbers)[number];
  luc: Day;
}

const inUse = (devices: readonly WCThietBiItem[]) => devices.filter(({ tinhTrang }) => tinhTrang === 1);

/** Why a check can't be made. */
export function refuseCheck(form: CheckForm, { viTri, devices }: Place): string | undefined {
  if (!form.donVi?.donViID) return 'Vui lòng chọn chi nhánh';
  if (!form.phongBan?.phongBanID) return 'Vui lòng chọn phòng ban';
  if (!form.nhanSu?.maNS_ID) return 'Vui lòng chọn người kiểm tra';
  if (!form.ten.trim()) return 'Vui lòng nhập tiêu đề';
  if (!viTri?.id_ViTri) return 'Vui lòng chọn vị trí kiểm tra';
  if (!form.lan) return 'Vui lòng chọn kiểm tra lần thứ bao nhiêu/ ngày';
  // Without a device in use nobody could finish it.
  return inUse(devices).length ? undefined : 'Danh sách thiết bị vệ sinh trống!\n Kiểm tra lại!';
}

/** A form that isn't refused, as it goes out. */
export function checkOf(form: CheckForm, place: Place): NewCheck {
  const { donVi, nhanSu, ten, lan, luc } = form as Required<CheckForm>;
  const { viTri, devices } = place as Required<Place> & { viTri: WCViTriItem };
  return {
    id_ViTri: viTri.id_ViTri,
    tenKiemTra: ten,
    thoiGianKiemTra: luc.format('YYYY-MM-DD HH:mm:ss'),
    maNS_KT: nhanSu.maNS_ID,
    lanKiemTra: lan.id,
    title: `Kiểm tra vệ sinh 5S: ${ten}`,
    message: `${donVi.tenDonVi}:\nKiểm tra ${viTri.viTri_ThongTin}\n${lan.lan} ${luc.format('YYYY-MM-DD')}`,
    items: inUse(devices).map(({ id_ThietBi }) => ({ ID_ThietBi: id_ThietBi, KetQua: 0, GhiChu: null })),
  };
}
