/*
 * Route parameters with which the check lists, both check details and the video detail can be
 * opened directly. The list samples share one branch and month and differ only in `idLoaiKiem`,
 * while the detail samples share the branch and add a stored check's ID.
 */
import dayjs from '@/utils/dates';

import { IMPROVEMENTS, OPERATIONS } from './types';

/**
 * The month is worked out when the module loads, so the lists open on the current one.
 */
const month = {
  donViID: 101,
  tenDonVi: 'Xưởng may Bình Minh',
  maChiNhanh_NSTL: '01',
  tongSo: 4,
  thangKiemTra: dayjs().format('MM/YYYY'),
};
const check = { donViID: 101, tenChiNhanh: 'Xưởng may Bình Minh' };

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  Tech_OperationCheck_List: { data: { ...month, idLoaiKiem: OPERATIONS } },
  Tech_ImprovementCheck_List: { data: { ...month, idLoaiKiem: IMPROVEMENTS } },
  TechnologyOperationCheckDetail: {
    data: {
      ...check,
      idLoaiKiem: OPERATIONS,
      id_KiemTra: 1,
      phongBanId: 45,
      maHang: 'VD-341',
      tenPhongBan: 'Chuyền may 5',
    },
  },
  TechnologyImprovementCheckDetail: {
    data: {
      ...check,
      idLoaiKiem: IMPROVEMENTS,
      id_KiemTra: 10,
      phongBanId: 0,
      maHang: '',
      tenPhongBan: '',
    },
  },
  TechnologyStoreVideoDetail: {
    data: {
      tenCum: 'Cạp',
      data: [
        { tenCum: 'Cạp', id_CongDoan: 20, tenCongDoan: 'Tra cạp', duongDan_File: 'y_tuong/thao_tac_21.mp4' },
      ],
    },
  },
};
