import { StyleSheet, Text } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { AmountTexts } from './AmountTexts';
import { nameOf, placeOf } from './rules';
import type { NuoiPiItem } from './types';

const signOf = ({ chot, soTien_Thu, soTien_Chi }: NuoiPiItem) => {
  if (chot) return { name: 'lock-closed', color: AppColors.grey };
  if (soTien_Thu > 0) return { name: 'add-circle', color: AppColors.camarone };
  if (soTien_Chi > 0) return { name: 'remove-circle', color: AppColors.danger };
  return { name: 'archive', color: AppColors.accent };
};

export const ContributionRow = ({ contribution }: { contribution: NuoiPiItem }) => (
  <InfoListItem
    leftIcon={<Icon {...signOf(contribution)} size={scaleSize(30)} />}
    title={nameOf(contribution)}
    description={placeOf(contribution)}
    renderRight={() => (
      <>
        <AmountTexts thu={contribution.soTien_Thu} chi={contribution.soTien_Chi} />
        <Text style={AppTexts.caption}>{formatDate(contribution.ngay_NuoiPi, 'DD/MM/YYYY')}</Text>
      </>
    )}
    onPress={() => navigate('NuoiPi_Detail', { id_NuoiPi: contribution.id_NuoiPi })}
    style={styles.row}
  />
);

const styles = StyleSheet.create({ row: { minHeight: AppMetrics.thumb } });
