import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, commonStyles, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { TrafficLightItem } from './types';

const open = (id_Traffic_Light: number) => navigate('TrafficLightDetailView', { id_Traffic_Light });

/** Green where a step was found in order. */
export const LightRow = ({ light: { id_Traffic_Light: id, ...light } }: { light: TrafficLightItem }) => (
  <InfoListItem
    leftIcon={<Icon name="ellipse" size={26} color={light.soLoi ? AppColors.danger : AppColors.success} />}
    title={light.tenCongDoan}
    description={phrase`${light.hoTen}\n${light.tenBoPhan}`}
    topRight={light.soLoi ? phrase`${light.soLoi} lỗi` : 'Đạt'}
    topRightStyle={commonStyles.amount}
    bottomRight={phrase`${light.soLuong_SanPham} SP`}
    style={styles.row}
    onPress={id === undefined ? undefined : () => open(id)}
  />
);

const styles = StyleSheet.create({ row: { paddingHorizontal: scaleSize(10) } });
