/*
 * Draws a text item of the news list: a cover if there is one, the heading, up to five lines of
 * text and the foot with the rating. The foot lies outside the touchable area, so that a tap on
 * the stars rates the item without opening it. A rating is passed on only if it differs from the
 * one the item has: with 4 stored, choosing 4 does nothing, while 5 calls `onSetRate(data, 5)`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { FetchedImage } from '@/components/media/FetchedImage';
import { AppColors, AppMetrics, AppTexts, widthShare } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

import { NewsFoot } from './NewsFoot';
import { NewsHeading } from './NewsHeading';
import type { NewsItem } from './types';

interface Props {
  data: NewsItem;
  /**
   * Gets the item itself, so that the list can give the same function to all cards.
   */
  onPress: (item: NewsItem) => void;
  onSetRate: (item: NewsItem, rate: number) => void;
}

/** A text of the news list. */
export const NewsCard = ({ data, onPress, onSetRate }: Props) => (
  <View style={styles.card}>
    <TouchableOpacity activeOpacity={1} onPress={() => onPress(data)} role="button" aria-label={data.tieuDe}>
      {!!data.coverImage && (
        <FetchedImage
          source={{ uri: fileUrl(data.coverImage) }}
          style={styles.cover}
          resizeMode="cover"
          resizeMethod="resize"
        />
      )}
      <View style={styles.body}>
        <NewsHeading item={data} />
        <Text style={styles.text} numberOfLines={5}>
          {data.noiDung}
        </Text>
      </View>
    </TouchableOpacity>
    <View style={styles.foot}>
      <NewsFoot item={data} onChangeRate={rate => rate !== data.rate && onSetRate(data, rate)} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: AppColors.white },
  cover: { backgroundColor: AppColors.grey1, height: widthShare(45), width: '100%' },
  body: { padding: AppMetrics.padding },
  text: AppTexts.body,
  foot: { paddingHorizontal: AppMetrics.padding },
});
