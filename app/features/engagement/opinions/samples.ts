/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  SupportCD_Detail: { id_Support: 1 },
  SupportCD_Update: { id_Support: 1, nguyenNhan: 'Quạt hút bị hỏng' },
  EmployeeFeedback: { donViID: '101' },
};
