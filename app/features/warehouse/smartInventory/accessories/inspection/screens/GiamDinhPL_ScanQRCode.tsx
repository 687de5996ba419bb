import { useParams } from '@/navigation/useParams';

import { PackingScan } from '../../packing/PackingScan';
import { packing } from '../packing';
import { getInspectionDetail } from '../requests';

export default function GiamDinhPL_ScanQRCode() {
  const params = useParams<'GiamDinhPL_ScanQRCode'>();
  return (
    <PackingScan
      {...packing}
      read={answer => getInspectionDetail(params, ({ listGiamDinhChiTiet }) => answer(listGiamDinhChiTiet))}
    />
  );
}
