import { StyleSheet, Text, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';

import { MenuPicture } from './MenuPicture';
import { priceText } from './rules';
import type { ThucDonItem } from './types';

interface Props {
  /** Without a menu, the row stands for "no meal". */
  menu?: ThucDonItem;
  selected: boolean;
  onPress: () => void;
}

/** One of the things to choose for a day: a tap anywhere on it is the choice. */
export function OptionRow({ menu, selected, onPress }: Props) {
  const name = menu?.tenThucDon ?? 'Không ăn';
  return (
    <View style={[commonStyles.card, styles.row, selected && styles.selected]}>
      <Toggle
        style={styles.choice}
        onPress={onPress}
        role="radio"
        aria-checked={selected}
        aria-label={name}
        accessibilityHint={menu?.foods.map(({ tenMonAn }) => tenMonAn).join(', ')}
      >
        <Icon
          name={selected ? 'checkmark-circle' : 'ellipse-outline'}
          size={scaleSize(30)}
          color={selected ? AppColors.deepAccent : AppColors.greyMVA}
        />
        <View style={commonStyles.flex}>
          <Text style={AppTexts.heading}>{name}</Text>
          {menu?.foods.map(({ monAnID, tenMonAn }) => (
            <Text key={monAnID} style={AppTexts.body}>
              {tenMonAn}
            </Text>
          ))}
          {menu && (
            <Text style={AppTexts.note}>
              {[menu.ghiChu, priceText(menu.donGia)].filter(Boolean).join(' · ')}
            </Text>
          )}
        </View>
      </Toggle>
      {menu && <MenuPicture uri={menu.hinhAnhThucDon} name={name} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', paddingRight: scaleSize(10) },
  selected: { backgroundColor: AppColors.lightBlue1, borderColor: AppColors.deepAccent, borderWidth: 2 },
  choice: {
    alignItems: 'center',
    columnGap: scaleSize(10),
    flex: 1,
    flexDirection: 'row',
    minHeight: scaleSize(64),
    padding: scaleSize(10),
  },
});
