import type { Feature } from '../../manifest';
import type { NamedEquipment, RegulatedEquipmentItem } from './types';

const texts = {
  headerMain: 'Bảo hộ lao động',
  headerMain_ATNN: 'Thiết bị yêu cầu nghiêm ngặt',
  laborProtectionDetail: 'Thông tin thiết bị',
  testlaborProtection: 'Kiểm tra định kỳ',
  scanQRCode: 'Quét mã QR thiết bị',
  nhapMaThietBi: 'Nhập mã thiết bị',
  scanQRCode_ATNN: 'Quét mã QR thiết bị yêu cầu nghiêm ngặt',
};

declare global {
  namespace App {
    interface Texts {
      labor_protection: typeof texts;
    }
    interface Routes {
      LaborProtection: undefined;
      LarborProtectionScanQRCode: undefined;
      InfoLaborProtection: NamedEquipment;
      /** `ten`: name of the equipment, shown above the lines to check. */
      TestLaborProtection: { id_ThietBi: number; id_LoaiThietBi: number; ten?: string };
      TransferLaborProtection: NamedEquipment;
      ATNN_ScanQRCode: undefined;
      ATNN_Info: { thietBi: RegulatedEquipmentItem };
    }
  }
}

/** Fire extinguishers and the like, with periodic checks, and machines that are inspected by law. */
export const protection: Feature = {
  key: 'device/protection',
  texts: { labor_protection: texts },
  routes: {
    LaborProtection: () => import('./screens/LaborProtection'),
    LarborProtectionScanQRCode: () => import('./screens/LarborProtectionScanQRCode'),
    InfoLaborProtection: () => import('./screens/InfoLaborProtection'),
    TestLaborProtection: () => import('./screens/TestLaborProtection'),
    TransferLaborProtection: () => import('./screens/TransferLaborProtection'),
    ATNN_ScanQRCode: () => import('./screens/ATNN_ScanQRCode'),
    ATNN_Info: () => import('./screens/ATNN_Info'),
  },
  records: {
    InfoLaborProtection: ({ id_ThietBi }) => id_ThietBi,
    TestLaborProtection: ({ id_ThietBi }) => id_ThietBi,
    TransferLaborProtection: ({ id_ThietBi }) => id_ThietBi,
  },
  functions: [{ name: texts.headerMain, screen: 'LaborProtection', image: 'iconLaborProtection' }],
};
