/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  SurveyMenuDetail: { idSurvey: 1 },
  SurveyDetail: { idSurvey: 1 },
  SurveyReport: { idSurvey: 1 },
  SurveyAdd: { idSurvey: 1 },
};
