import dayjs from '@/utils/dates';

const always = { data: { phongBanId: 41, from: '2020-01-01 00:00:00', to: '2040-12-31 23:59:59' } };

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  QALeaderRepairList_KiemTra: { id_KiemTra: 1 },
  QALeaderRepairList_MaHang: {
    data: {
      donViID: 101,
      phongBanId: 41,
      maHang: 'AK-2207',
      monthYear: dayjs().format('YYYY-MM'),
    },
  },
  QALeaderRepairList_DanChuyen_IEL: { data: { phongBanId: 41, danChuyenID: 411, typeQC: 0 } },
  QALeaderRepairReportPB_Date: always,
  QALeaderRepairReportPB_Date_IEL: always,
  QALeaderRepairDetail: {
    id_XuLy: 8,
    id_KiemTra: 1,
    id_KiemTra_ChiTiet: 5,
    id_TieuChi: 20,
    id_NguyenNhan: 4,
    id_GiaiPhap: 7,
    maNS: 'QEL000422',
    ngayKiemTra: dayjs().format('YYYY-MM-DD'),
  },
  QALeaderRepairInEndLineDetail: {
    id_XuLy: 22,
    id_KiemTra: 2,
    id_KiemTra_ChiTiet: 19,
    id_TieuChi: 20,
    id_NguyenNhan: 4,
    id_GiaiPhap: 7,
    maNS: 'QEL000422',
    ngayKiemTra: dayjs().format('YYYY-MM-DD'),
  },
};
