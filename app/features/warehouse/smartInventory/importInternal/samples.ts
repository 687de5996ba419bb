const note = { id_PhieuNhapKho: 1, id_Kho: 1 };

export const samples: Partial<App.Routes> = {
  ImportInternalDetail: note,
  ImportInternalCreate: note,
};
