/*
 * Shows one visit as a list row: who came, from which party, for what, at what times and with
 * which number plate. Tapping it opens the visit's details.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, commonStyles, scaleSize } from '@/theme';

import { IconLines } from './IconLines';
import { timesOf } from './rules';
import { type CustomerInOutItem, EXPECTED } from './types';

/**
 * A visit that is still `EXPECTED` gets no `onPress` at all, so its row can't be opened; any other
 * status leads to the details by `id_TheoDoi`.
 */
export const VisitRow = ({ visit }: { visit: CustomerInOutItem }) => (
  <InfoListItem
    leftIcon={<Icon name="log-in-outline" size={scaleSize(26)} color={AppColors.secondary2} />}
    title={visit.nguoiDaiDien}
    renderDescription={() => (
      <IconLines
        lines={[
          ['business-outline', visit.tenDonVi],
          ['document-text-outline', visit.noiDung],
          ['time-outline', timesOf(visit)],
        ]}
      />
    )}
    topRight={visit.bienSoXe}
    topRightStyle={styles.plate}
    onPress={
      visit.trangThai === EXPECTED
        ? undefined
        : () => navigate('CustomerInOutDetail', { id_TheoDoi: visit.id_TheoDoi })
    }
  />
);

const styles = StyleSheet.create({ plate: { ...commonStyles.amount, color: AppColors.primary } });
