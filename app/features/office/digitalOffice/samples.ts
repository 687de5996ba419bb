/**
 * Example route parameters for two document screens, keyed by route name.
 */
export const samples: Partial<App.Routes> = {
  VanPhongSo: { data: { Id_VanBan: 4, ID_Nguon: 1 } },
  VanPhongSo_ChoDuyetDetail: { data: { Id_VanBan: 5, ID_Nguon: 2 } },
};
