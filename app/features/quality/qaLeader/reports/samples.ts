import dayjs from '@/utils/dates';

const branch = {
  donViID: 101,
  tenDonViCha: 'Xưởng may Bình Minh',
  days: { from: '2020-01-01', to: '2040-12-31' },
};

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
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
