import { repairRequest } from './types';

export const samples: Partial<App.Routes> = {
  ReportError: { id_TaiSan: 12 },
  ReportErrorV2: { id_TaiSan: 12 },
  ErrorHistory: { id_TaiSan: 1 },
  ErrorHistoryDetail: { id_YeuCau: 7001 },
  CreateCapPhuTung: { repair: { ...repairRequest, id_YeuCau: 7001 } },
  RepairDetail: { id_SuaChua: 7003, maChiNhanh: '01' },
  CreateCapPhuTungV2: { repair: { id_SuaChua: 7003, maChiNhanh: '01' } },
};
