/*
 * Shows one roll in stock, read-only, with its label at the bottom. The ID from the route goes
 * into the request, and the answer feeds both the rows and the footer, so neither has content
 * until it has arrived.
 */
import { StyleSheet, View } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { getDetailCayBongKho } from '../requests';
import { RollCode } from '../RollCode';
import { codeOf, timeOf } from '../rules';
import { CottonDiagramSlice } from '../slice';
import type { RollInStock } from '../types';

/**
 * Two rows that describe a change fall back to 'Trống', as a roll may never have been changed.
 * `||` is used because an empty text must fall back too, which `??` would let through.
 */
const rowsOf = (roll: RollInStock) => [
  { label: 'Tên mẫu vật tư', value: roll.tenMau_VatTu },
  { label: 'Tên loại vật tư', value: roll.tenLoaiVatTu },
  { label: 'Số lượng', value: roll.soLuong },
  { label: 'Kích thước', value: roll.kichThuoc },
  { label: 'Đơn vị tính', value: roll.donViTinh },
  { label: 'Hệ số trọng lượng', value: roll.heSo_TrongLuong },
  { label: 'Bộ phận', value: roll.tenBoPhan },
  { label: 'Thời gian nhập kho', value: formatDate(roll.ngayNhap, 'DD/MM/YYYY') },
  { label: 'Thời gian tạo', value: timeOf(roll.thoiGianTao) },
  { label: 'Người tạo', value: roll.maNS_ID_Tao },
  { label: 'Thời gian sửa', value: timeOf(roll.thoiGianSua) || 'Trống' },
  { label: 'Người sửa', value: roll.maNS_ID_Sua || 'Trống' },
  { label: 'Trạng thái', value: roll.tenTrangThai },
];

/** A roll in stock. */
export default function ConttonDetailImportItem() {
  // The route's `id_NhapKho` is the only key to the roll; nothing is taken over from the screen
  // before.
  const of = useFetch(getDetailCayBongKho(useParams<'ConttonDetailImportItem'>().id_NhapKho));
  // Undefined before the answer is there, and '' if the roll has neither `qrcode` nor `qr_Code`.
  // The footer's `!!` turns both into false, since React Native must not get a bare text outside a
  // `Text`.
  const code = of.data && codeOf(of.data);
  return (
    <DocumentScreen
      slice={CottonDiagramSlice}
      title={Strings.screens.cotton.detailImportCotton}
      dataSource={of}
      rows={of.data && rowsOf(of.data)}
      footer={
        !!code && (
          <View style={styles.code}>
            <RollCode code={code} />
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ code: { alignItems: 'center', padding: scaleSize(20) } });
