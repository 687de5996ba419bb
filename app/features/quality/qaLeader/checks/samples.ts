import dayjs from '@/utils/dates';

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  QALeader_List: { data: { idLoaiKiem: 3, donViID: 101, thangKiemTra: dayjs().format('MM/YYYY') } },
  QALeaderDetail: {
    data: {
      idLoaiKiem: 3,
      id_KiemTra: 1,
      phongBanId: 41,
      maHang: 'AK-2207',
      id_MocGio: 3,
      ngayKiemTra: dayjs().format('YYYY-MM-DD'),
    },
  },
};
