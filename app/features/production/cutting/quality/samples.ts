import { thuTuTraiItem } from '../types';
import type { CheckedLay } from './types';

const lay = (idThuTuTrai: number): CheckedLay => ({
  ...thuTuTraiItem,
  idThuTuTrai,
  thuTuTrai: 1,
  maHang: 'AK-2201',
  tenChiNhanh: 'Xưởng may Bình Minh',
  ketQua_KiemTrai: undefined,
  ketQua_KiemTrai_Lan2: undefined,
  ketQua_KiemCat: undefined,
  ketQua_KiemCat_Lan2: undefined,
});

/** Lays of today and yesterday, which wait for their checks. */
export const samples: Partial<App.Routes> = {
  KiemTraiDetail: { spreading: lay(35), iTrangThai: 1 },
  KiemCatDetail: { spreading: lay(31), iTrangThai: 3 },
};
