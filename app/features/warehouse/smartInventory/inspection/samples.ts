/**
 * Sample route parameters for the screens that need some.
 */
const report = { id_GiamDinhNPL: 1, id_PackingList: 1 };

export const samples: Partial<App.Routes> = {
  InspectionDetail: report,
  PackingList_ItemDetail: { id_ItemDetail: 1 },
};
