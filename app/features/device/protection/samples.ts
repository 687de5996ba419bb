import { regulated } from './types';

export const samples: Partial<App.Routes> = {
  InfoLaborProtection: { id_ThietBi: 3 },
  TestLaborProtection: { id_ThietBi: 3, id_LoaiThietBi: 1 },
  TransferLaborProtection: { id_ThietBi: 3 },
  ATNN_Info: {
    thietBi: { ...regulated, TenTaiSan: 'Nồi hơi 500 kg/h', TenChiNhanh: 'Bình Minh', TenViTri: '2' },
  },
};
