import { useParams } from '@/navigation/useParams';

import { PackingScan } from '../../packing/PackingScan';
import { packingOf } from '../packing';
import { getImportInventoryBillDetail } from '../requests';
import { RETURNS } from '../texts';

export default function NhapSauSX_ScanQRCode() {
  const { id_PhieuNhapKho } = useParams<'NhapSauSX_ScanQRCode'>();
  return (
    <PackingScan
      {...packingOf(id_PhieuNhapKho, RETURNS)}
      read={answer =>
        getImportInventoryBillDetail(id_PhieuNhapKho, ({ listPhieuNhap_ChiTiet }) =>
          answer(listPhieuNhap_ChiTiet),
        )
      }
    />
  );
}
