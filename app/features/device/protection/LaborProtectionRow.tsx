import { Icon } from '@/components/icons/Icon';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { AppTexts, scaleSize } from '@/theme';

import { signOf } from './states';
import type { LaborProtectionItem } from './types';

/** One of several pieces of equipment with the same code. */
export function LaborProtectionRow({ onPress, ...item }: LaborProtectionItem & { onPress: () => void }) {
  const { state, icon, color } = signOf(item);
  return (
    <InfoListItem
      leftIcon={<Icon set="fa" name={icon} size={scaleSize(26)} color={color} />}
      styleLeft={styles.icon}
      title={item.tenThietBi}
      description={item.ten_KhuVuc}
      topRight={item.tenDonVi.replace(/\s/g, '')}
      topRightStyle={AppTexts.aside}
      state={state}
      onPress={onPress}
      style={styles.row}
    />
  );
}

const styles = {
  icon: { width: scaleSize(34) },
  row: { minHeight: scaleSize(52) },
};
