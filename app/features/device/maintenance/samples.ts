/**
 * Example parameters for each maintenance route, without the optional `machine`.
 */
export const samples: Partial<App.Routes> = {
  MantainUpdate: { id_TaiSan: 12 },
  MantainUpdateCreate: { id_TaiSan: 12 },
  MantainHistory: { id_TaiSan: 12 },
  MantainHistoryDetail: { id_LichBaoDuong_ChiTiet: 7170 },
  MantainDetailV2: { id_BaoDuong_CT: 7172, id_CapBD: 3 },
};
