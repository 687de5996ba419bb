/**
 * Example route parameters: DetailDevice is opened with machine 12.
 */
export const samples: Partial<App.Routes> = {
  DetailDevice: { id_TaiSan: 12 },
};
