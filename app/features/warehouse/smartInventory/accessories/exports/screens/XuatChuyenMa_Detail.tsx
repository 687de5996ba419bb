/*
 * Loads a convert bill and lets the user open one of its lines. It passes no `onScan`, so the scan
 * button is missing here and appears on the line's screen, where the target material is known.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { BillScreen } from '../BillScreen';
import { getExportConvertBillDetail } from '../requests';
import { amounts, billRows } from '../rules';

/** Bill on which accessories bought for one item go to another. Accessories are scanned line by line. */
export default function XuatChuyenMa_Detail() {
  const { id_PhieuXuatKho, id_Kho } = useParams<'XuatChuyenMa_Detail'>();
  // 0 stands for all materials, so the items issued for every line are listed.
  const bill = useFetch(getExportConvertBillDetail(id_PhieuXuatKho, 0));
  return (
    <BillScreen
      title="Chi tiết xuất chuyển"
      dataSource={bill}
      rows={bill.data && billRows(bill.data.result)}
      lines={bill.data?.phieuXuat_ChiTiet}
      amountsOf={line => [`Nhập: ${line.maHang_Nhap}`, ...amounts(line.soLuong_Xuat)]}
      id_Kho={id_Kho}
      onPress={line => navigate('XuatChuyenMa_AddItem', { ...line, id_PhieuXuatKho })}
    />
  );
}
