import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, commonStyles, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { TrafficLightItem } from './types';

const resultOf = ({ soLoi }: TrafficLightItem) => (soLoi ? `${soLoi} lỗi` : soLoi === 0 ? 'Đạt' : undefined);

const colorOf = ({ soLoi }: TrafficLightItem) =>
  soLoi === undefined ? AppColors.lightGrey : soLoi ? AppColors.danger : AppColors.success;

/** Inspection at one step of a line: green if no defect was found. Without the step's name, its ID is shown. */
export function LightRow({ light }: { light: TrafficLightItem }) {
  return (
    <InfoListItem
      leftIcon={<Icon name="ellipse" size={26} color={colorOf(light)} />}
      title={light.tenCongDoan ?? `Lượt kiểm ${light.id_Traffic_Light}`}
      description={phrase`${light.hoTen}\n${light.tenBoPhan}`}
      topRight={resultOf(light)}
      topRightStyle={commonStyles.amount}
      bottomRight={phrase`${light.soLuong_SanPham} SP`}
      style={styles.row}
      onPress={() => navigate('TrafficLightDetailView', light)}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: scaleSize(10) } });
