import { coerceTo } from '@/services/response/responseAs';

import type { OpenNote } from '../imports/types';
import { returnableRoll } from './types';

const note = { id_PhieuNhapKho: 1, id_Kho: 1 } as OpenNote;

export const samples: Partial<App.Routes> = {
  ImportRemmantDetail: note,
  ImportRemmantCreate: note,
  ImportItemDetail: {
    ...note,
    ...coerceTo(returnableRoll, {
      id_TheKhoCuon: 1,
      roll_No: 'R00001',
      lot_No: '1',
      maHang: 'AK-2201',
      tenChungLoaiVatTu: 'Vải chính',
      tenMau_VatTu: 'Trắng',
      id_NPL: 1,
      soLuong_Ton: 20,
      soLuong_Xuat: 40,
    }),
  },
};
