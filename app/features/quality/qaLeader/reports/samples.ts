import dayjs from '@/utils/dates';

const branch = {
  donViID: 101,
  tenDonViCha: 'Xưởng may Bình Minh',
  days: { from: '2020-01-01', to: '2040-12-31' },
};

/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  QALeaderReportDetail: {
    data: {
      donViID_Office: 1101,
      donViID: 101,
      phongBanID: 41,
      date: dayjs().format('YYYY-MM-DD'),
    },
    tenPhongBan: 'Chuyền may 1',
  },
  QALeaderRepairReportDVPB: branch,
  QALeaderRepairReportDVPB_IEL: branch,
};
