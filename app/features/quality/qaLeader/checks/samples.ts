import dayjs from '@/utils/dates';

/** What the phones' test opens the screens with: records the stand-in back end has. */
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
