/*
 * Gives sample route params for the supply bill screens that need some. The scan route demands a
 * `ChosenKho`, so its plain number is cast.
 */
import type { ChosenKho } from '../WarehouseField';

export const samples: Partial<App.Routes> = {
  SupplyDetail: { id_PhieuXuatKho: 1, id_Kho: 1 },
  SupplyScanQRCode: { id_PhieuXuatKho: 1, id_Kho: 1 as ChosenKho, id_NPL: 10, id_NPL_Nhap: 10 },
  SupplySuggestion: {
    id_PhieuXuatKho: 1,
    id_Kho: 1,
    id_NPL: 10,
    id_NPL_Nhap: 10,
    maHang: 'AK-2207',
    tenChungLoaiVatTu: 'Vải lót',
    tenMau_VatTu: 'Xanh navy',
    tenCo_VatTu: '',
    soLuong_LenhXuat: 180,
    soLuong_DaXuat: 40,
  },
};
