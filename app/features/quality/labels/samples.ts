/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  LayoutMac_Report_Detail: {
    dataMain: { madonvi: '01', tenDonViCha: 'Xưởng may Bình Minh', avgPercent: 95, soLanKiem: 40 },
  },
};
