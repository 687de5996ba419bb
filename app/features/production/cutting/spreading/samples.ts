import dayjs from '@/utils/dates';

import { cayVaiItem, thuTuTraiItem } from '../types';

/** Plan with a lay that is being spread today. */
const plan = {
  id_SoDo: 62,
  id_GhepCo_KeHoach: 1082,
  ngayKeHoach: dayjs().valueOf(),
  tenMau_SanPham: 'Be',
  tenMau_VatTu: 'Be',
  dauBan: '3',
  maChiNhanh: '01',
};
const idThuTuTrai = 34;

export const samples: Partial<App.Routes> = {
  SpreadingList: plan,
  SpreadingDetail: {
    ...plan,
    status: 'UPDATE',
    spreading: { ...thuTuTraiItem, idThuTuTrai, thuTuTrai: 1, ngayTrai: dayjs().toISOString(), id_NPL: 62 },
  },
  SpreadingFabric: {
    plan: { tenSoDo: 'VD-341-062 M/L', maHang: 'VD-341', chieuDaiSoDo_Met: 3.44 },
    idThuTuTrai,
    roll: { ...cayVaiItem, soCayVai: 'R02488', qrCode: 'CV002488', maHang: 'VD-341', soLuong_Xuat_Met: 106 },
  },
};
