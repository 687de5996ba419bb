/** Route params for the tests in `tests/phone`. */
export const samples: Partial<App.Routes> = { Audit3Step: { step: 1 } };
