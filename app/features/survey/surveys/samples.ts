/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  SurveyMenuDetail: { idSurvey: 1 },
  SurveyDetail: { idSurvey: 1 },
  SurveyReport: { idSurvey: 1 },
  SurveyAdd: { idSurvey: 1 },
};
