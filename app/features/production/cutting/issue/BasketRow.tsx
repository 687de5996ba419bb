import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { StepField } from '@/components/inputs/StepField';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import type { GioPhoiKienItem } from './types';

interface Props {
  basket: GioPhoiKienItem;
  quantity: number;
  /** Maximum quantity that can be issued from the basket. */
  most: number;
  onChange: (quantity: number) => void;
}

/** Field for the quantity issued from a basket, with buttons to change it step by step. */
export function BasketRow({ basket, quantity, most, onChange }: Props) {
  const { id_GioPhoiKien, id_ThuTuTrai, soGio, viTri, soLuong_SanPham, soLuong_DaCap } = basket;
  const name = basket.isKhongPhoiKien ? 'Không phối kiện' : `Giỏ ${soGio}`;
  return (
    <View style={styles.row}>
      <TouchableOpacity
        style={styles.basket}
        disabled={basket.isKhongPhoiKien}
        onPress={() => navigate('CuttingCapBTPBasketList', { id_GioPhoiKien, id_ThuTuTrai })}
        role="button"
        aria-label={`Xem ${name}`}
      >
        <Text style={basket.isKhongPhoiKien ? AppTexts.strong : AppTexts.link}>
          {name}
          {viTri !== '' && `, ${viTri}`}
        </Text>
        {!basket.isKhongPhoiKien && (
          <Text style={AppTexts.note}>
            Đã cấp {soLuong_DaCap}/{soLuong_SanPham}
          </Text>
        )}
        {quantity > most && (
          <Text style={AppTexts.alarm} role="alert">
            Chỉ được cấp tối đa {most}
          </Text>
        )}
      </TouchableOpacity>
      {Number.isFinite(most) && (
        <TouchableOpacity
          style={styles.all}
          disabled={quantity === most}
          onPress={() => onChange(most)}
          role="button"
          aria-label={`${name}: cấp hết ${most}`}
        >
          <Text style={quantity === most ? AppTexts.note : AppTexts.link}>Hết {most}</Text>
        </TouchableOpacity>
      )}
      <StepField
        name={name}
        label={`${name}: số lượng cấp`}
        value={quantity}
        most={most}
        onChange={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    paddingVertical: scaleSize(4),
  },
  basket: { flex: 1, justifyContent: 'center', minHeight: AppMetrics.thumb },
  all: { justifyContent: 'center', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(6) },
});
