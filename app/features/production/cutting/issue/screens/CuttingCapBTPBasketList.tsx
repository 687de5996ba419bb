/*
 * Shows one basket as labelled rows, fetched by the two IDs in the route params. The remaining
 * quantity isn't in the response but is worked out here: a basket of 50 parts with 20 issued has
 * 30 left.
 */
import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppColors } from '@/theme';

import { loadGioPhoiKien } from '../requests';

/** Contents of one basket. */
export default function CuttingCapBTPBasketList() {
  const { id_GioPhoiKien, id_ThuTuTrai } = useParams<'CuttingCapBTPBasketList'>();
  // Both IDs must be positive, as the request needs the basket and the `id_ThuTuTrai` together.
  // With either at 0, `useFetch` gets undefined instead of a request.
  const isThere = id_GioPhoiKien > 0 && id_ThuTuTrai > 0;
  const basket = useFetch(isThere ? loadGioPhoiKien(id_GioPhoiKien, id_ThuTuTrai) : undefined);
  return (
    <FeatureScreen title={Strings.screens.CuttingCapBTP.basketList}>
      <FetchedScroll dataSource={basket}>
        {detail => (
          <RecordRows
            rows={[
              { label: 'Số giỏ', value: detail.soGio, color: AppColors.secondary2 },
              { label: 'Vị trí', value: detail.viTri },
              { label: 'Số sản phẩm', value: detail.soLuong_SanPham },
              { label: 'Đã cấp', value: detail.soLuong_DaCap },
              { label: 'Còn lại', value: detail.soLuong_SanPham - detail.soLuong_DaCap },
              { label: 'Màu sản phẩm', value: detail.tenMau_SanPham },
              { label: 'Cỡ', value: detail.tenCo_SanPham },
            ]}
          />
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}
