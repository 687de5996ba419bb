/*
 * Puts the rating stars and the number of reads in one row, both for the card in the list and for
 * the full item. It stores no rating: the current one comes with the item, and a new one goes to
 * `onChangeRate`. The eye and the number are one accessible element with a single label.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { RatingStars } from '@/components/inputs/RatingStars';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import type { NewsItem } from './types';

interface Props {
  /**
   * Just the two fields used, so that items of the list and detailed items both fit.
   */
  item: Pick<NewsItem, 'rate' | 'luotXem'>;
  onChangeRate: (rate: number) => void;
}

/** The user's rating of an item, and how often it was read. */
export const NewsFoot = ({ item: { rate, luotXem }, onChangeRate }: Props) => (
  <View style={styles.foot}>
    <RatingStars rate={rate} onChangeRate={onChangeRate} />
    <View style={styles.views} accessible aria-label={`${luotXem} lượt xem`}>
      <Icon name="eye-outline" size={scaleSize(15)} color={AppColors.black} />
      <Text style={styles.count}>{luotXem}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  foot: {
    alignItems: 'center',
    borderTopColor: AppColors.lightGray,
    borderTopWidth: 0.5,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  views: { alignItems: 'center', columnGap: scaleSize(4), flexDirection: 'row' },
  count: AppTexts.body,
});
