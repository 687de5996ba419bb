/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  QCEndLineDV: {
    data: {
      ...{ donViID: 101, tenDonVi: 'Bình Minh' },
      ...{ keHoach: 90, tongKiem: 80, kiemDat: 75, kiemLoi: 5, daSua: 4, huyBo: 0 },
    },
    donViID: 101,
    ...{ fromDate: '02/06/2025', toDate: '07/06/2025', type: null, cumKCS: null },
  },
};
