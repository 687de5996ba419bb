/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  SupportCD_Detail: { id_Support: 1 },
  SupportCD_Update: { id_Support: 1, nguyenNhan: 'Quạt hút bị hỏng' },
  EmployeeFeedback: { donViID: '101' },
};
