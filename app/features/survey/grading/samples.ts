/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  EmpGradingAdd: { idEmpGrading: 1 },
  EmpGradingMenuDetail: { idEmpGrading: 1 },
  EmpGradingDetail: { idEmpGrading: 1 },
};
