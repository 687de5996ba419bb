export const samples: Partial<App.Routes> = {
  KhoPL_ItemDetail: { id_ItemDetail: 1 },
  KhoPL_DanMaThung: { id_Carton: [3001, 3002] },
};
