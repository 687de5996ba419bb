import dayjs from '@/utils/dates';

import { preFinalPlan } from './types';

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  PreFinalDetailView: {
    data: {
      dataPlan: {
        ...preFinalPlan,
        maChiNhanh: '01',
        tenChiNhanh: 'Xưởng may Bình Minh',
        maHang: 'AK-2201',
        maHang_ID: 1,
        po: 'PO-7100',
        lanXuat: 1,
        loai_KiemTra: 2,
        soLuong_KeHoach: 2400,
        soLuong_Xuat: 1200,
        ngayXuatHang: dayjs().toISOString(),
      },
    },
  },
};
