import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { canUpdateKhoPL } from '../../permissions';
import { getAttachmentDetail } from '../../requests';
import { leftOf } from '../ItemRow';
import { LabelHead } from '../LabelHead';
import { ofItem, useLabel } from '../useLabel';

const written = (amount: number, donViTinh: string) => phrase`${formatNumber(amount)} ${donViTinh}`;

export default function KhoPL_ItemDetail() {
  const { id_ItemDetail } = useParams<'KhoPL_ItemDetail'>();
  const reply = useFetch(getAttachmentDetail(id_ItemDetail));
  const item = reply.data?.result;
  const { stick, scanner } = useLabel();
  return (
    <FeatureScreen title="Chi tiết phụ liệu" about={item && phrase`${item.tenChungLoaiVatTu} ${item.maHang}`}>
      <FetchedScroll dataSource={reply}>
        {({ result }) => (
          <>
            <LabelHead
              code={result.qrcode}
              rows={[
                { label: 'Tên chủng loại', value: result.tenChungLoaiVatTu },
                { label: 'Tên màu', value: result.tenMau },
                { label: 'Tên cỡ', value: result.tenCo },
              ]}
            />
            <RecordRows
              rows={[
                { label: 'Mã hàng', value: result.maHang },
                { label: 'Đã nhập kho', value: written(result.soLuong, result.donViTinh) },
                {
                  label: 'Đã xuất kho',
                  value: written(result.soLuong_Xuat, result.donViTinh),
                  onPress: () => navigate('KhoPL_LichSuXuat', { id_ItemDetail }),
                },
                { label: 'Số lượng còn lại', value: written(leftOf(result), result.donViTinh) },
              ]}
            />
          </>
        )}
      </FetchedScroll>
      {item && (
        <ButtonBar
          buttons={[
            {
              label: 'Đổi QRCode',
              disabled: !canUpdateKhoPL(),
              onPress: () => stick(ofItem(item)),
            },
          ]}
        />
      )}
      {scanner}
    </FeatureScreen>
  );
}
