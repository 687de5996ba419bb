import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { ifMayIssue, issueRemoval } from '../../documents/issuing';
import { MaterialRequestItem } from '../../documents/MaterialCard';
import { RollDocument } from '../../documents/RollDocument';
import { issuedOf } from '../../documents/totals';
import { canSmartInventory } from '../../permissions';
import { texts } from '../../texts';
import { deleteClothRollExportMaterial, getExportMaterialDetail } from '../requests';
import { LenhCapNguyenLieuSlice } from '../slice';

export default function ExportDetail() {
  const { id_LenhCapNguyenLieu } = useParams<'ExportDetail'>();
  const order = useFetch(getExportMaterialDetail({ id_LenhCapNguyenLieu }));
  return (
    <RollDocument
      slice={LenhCapNguyenLieuSlice}
      title={texts.exportDetail}
      dataSource={order}
      fields={({ result: held, listLenhCap_TheKhoCuon }) => [
        ['Số lệnh xuất', held.so_LenhCap],
        ['Tên khách hàng', held.tenKhachHang],
        ['Mã hàng', held.maHang],
        ['Ngày cấp', formatDate(held.ngay_Cap, 'DD/MM/YYYY')],
        ['Số lượng yêu cầu', String(formatNumber(held.soLuong_YeuCau))],
        ['Số lượng xuất', String(formatNumber(held.soLuong_Xuat))],
        ['Số cây cuộn', formatNumber(listLenhCap_TheKhoCuon.length)],
        ['Người yêu cầu', held.tenDangNhap_YeuCau],
      ]}
      materials={order.data?.listLenhCap_ChiTiet}
      renderMaterial={line => (
        <MaterialRequestItem
          {...line}
          onPress={() =>
            ifMayIssue(
              () =>
                order.data &&
                navigate('ExportSuggestion', {
                  id_LenhCapNguyenLieu,
                  id_Kho: order.data.result.id_KhoXuat,
                  ...line,
                }),
            )
          }
        />
      )}
      rolls={order.data?.listLenhCap_TheKhoCuon}
      quantityOf={issuedOf}
      marksStrangers
      removal={{
        ...issueRemoval,
        send: (roll, onSuccess) =>
          deleteClothRollExportMaterial({ id_LenhCapNguyenLieu, ...roll }, onSuccess),
      }}
      decisions={[
        {
          label: texts.scanClothRoll,
          disabled: () => !canSmartInventory(),
          open: () => navigate('ExportScanQRCode', { id_LenhCapNguyenLieu }),
        },
      ]}
    />
  );
}
