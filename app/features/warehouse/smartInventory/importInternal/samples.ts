import type { OpenNote } from '../imports/types';

const note = { id_PhieuNhapKho: 1, id_Kho: 1 } as OpenNote;

export const samples: Partial<App.Routes> = {
  ImportInternalDetail: note,
  ImportInternalCreate: note,
};
