import { useParams } from '@/navigation/useParams';

import { PackingScan } from '../../packing/PackingScan';
import { packingOf } from '../packing';
import { getImportFromBranchBillDetail } from '../requests';
import { ARRIVALS } from '../texts';

export default function NhapNoiBo_ScanQRCode() {
  const { id_PhieuNhapKho } = useParams<'NhapNoiBo_ScanQRCode'>();
  return (
    <PackingScan
      {...packingOf(id_PhieuNhapKho, ARRIVALS)}
      read={answer =>
        getImportFromBranchBillDetail({ id_PhieuNhapKho }, ({ listPhieuNhap_ChiTiet }) =>
          answer(listPhieuNhap_ChiTiet),
        )
      }
    />
  );
}
