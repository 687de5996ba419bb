/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  EmpGradingAdd: { idEmpGrading: 1 },
  EmpGradingMenuDetail: { idEmpGrading: 1 },
  EmpGradingDetail: { idEmpGrading: 1 },
};
