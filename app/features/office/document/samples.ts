export const samples: Partial<App.Routes> = { DocumentDetails: { data: { id: 1 } } };
