import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { MenuPicture } from './MenuPicture';
import { priceText } from './rules';

interface Props {
  name: string;
  note: string;
  price: number | undefined;
  dishes: string[];
  /** URL of the picture. */
  picture?: string;
  /** At the right of the name. */
  aside: ReactNode;
}

/** A menu as the kitchen sees it. */
export const MenuCard = ({ name, note, price, dishes, picture, aside }: Props) => (
  <View style={[commonStyles.card, styles.card]}>
    <View style={styles.head}>
      <Text style={[AppTexts.heading, commonStyles.flex]}>{name}</Text>
      {aside}
    </View>
    <View style={styles.body}>
      <View style={commonStyles.flex}>
        {dishes.map((dish, index) => (
          <Text key={index} style={AppTexts.body}>
            {dish}
          </Text>
        ))}
        {(note !== '' || price !== undefined) && (
          <Text style={AppTexts.note}>{phrase`${priceText(price)} · ${note}`}</Text>
        )}
      </View>
      <MenuPicture uri={picture} name={name} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  head: {
    alignItems: 'center',
    backgroundColor: AppColors.section,
    flexDirection: 'row',
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(4),
  },
  body: { flexDirection: 'row', gap: scaleSize(10), padding: scaleSize(10) },
});
