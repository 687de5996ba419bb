/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  LayoutMac_Report_Detail: {
    dataMain: { madonvi: '01', tenDonViCha: 'Xưởng may Bình Minh', avgPercent: 95, soLanKiem: 40 },
  },
};
