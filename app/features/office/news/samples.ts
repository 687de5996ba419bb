export const samples: Partial<App.Routes> = { NewsDetail: { news: { id: 1 } } };
