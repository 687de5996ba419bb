import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { useFetch } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatNumberWithoutDecimal } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { IN_LINE } from '../types';
import { loadLuyKeMauCo } from './actions';
import { LabelledText } from './LabelledText';
import type { LuyKeMauCo, QCLineConfig } from './types';

const number = (value: number | undefined) => formatNumberWithoutDecimal(value);

/** Colour and size of the garments; at the line's end also how many of them are done. */
export function ColorSizeBlock({ config }: { config: QCLineConfig }) {
  const { maHang, phongBanID, color, size, qcType } = config;
  const asks = qcType !== IN_LINE && Boolean(maHang && phongBanID && color && size);
  const { data, state, reload } = useFetch<LuyKeMauCo | null>(
    answer => (asks ? loadLuyKeMauCo(maHang, phongBanID, color!, size!, answer) : undefined),
    { reloads: false },
  );
  return (
    <View>
      <LabelledText label="Màu/Cỡ" text={phrase`${color} / ${size}`} />
      {qcType === IN_LINE ? null : asks && state === 'loading' ? (
        <ActivityIndicator color={AppColors.secondary2} style={styles.waiting} />
      ) : asks && !data ? (
        <TouchableOpacity style={styles.row} onPress={reload} role="button">
          <Icon name="reload" size={scaleSize(20)} color={AppColors.red} />
          <Text style={styles.failure}>Tải lại thông tin luỹ kế</Text>
        </TouchableOpacity>
      ) : (
        <View style={styles.row}>
          <View style={styles.figures}>
            <Figure name="SL màu/cỡ BTP:" value={number(data?.luyKeBTP)} />
            <Figure name="SL màu/cỡ:" value={`${number(data?.luyKeTo)} | ${number(data?.keHoachTo)}`} />
            <Figure name="SL mã hàng:" value={`${number(data?.luyKeTong)} | ${number(data?.keHoachTong)}`} />
          </View>
          <IconButton
            icon="reload"
            label="Tải lại thông tin luỹ kế"
            onPress={reload}
            disabled={!asks}
            size={20}
          />
        </View>
      )}
    </View>
  );
}

const Figure = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.figure}>
    <Text style={AppTexts.small}>{name}</Text>
    <Text style={AppTexts.strong}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8), minHeight: scaleSize(44) },
  waiting: { height: scaleSize(44) },
  failure: font(14, 'italic', AppColors.red),
  figures: { flex: 1 },
  figure: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: scaleSize(2) },
});
