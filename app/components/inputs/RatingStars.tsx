import { StyleSheet, View } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

import { Toggle } from '../buttons/Toggle';
import { Icon } from '../icons/Icon';

interface Props {
  /** 0 or nothing before there is a rating. */
  rate?: number | null;
  onChangeRate: (rate: number) => void;
  /** Size of one star. */
  size?: number;
}

/** One to five stars. */
export const RatingStars = ({ rate, onChangeRate, size = 20 }: Props) => (
  <View style={styles.stars} role="radiogroup" aria-label="Đánh giá">
    {[1, 2, 3, 4, 5].map(star => {
      const filled = Number(rate) >= star;
      return (
        <Toggle
          key={star}
          style={styles.star}
          activeOpacity={1}
          onPress={() => onChangeRate(star)}
          role="radio"
          aria-checked={Number(rate) === star}
          aria-label={`${star} sao`}
        >
          <Icon
            name={filled ? 'star' : 'star-outline'}
            size={scaleSize(size)}
            color={filled ? AppColors.secondary2 : AppColors.black}
          />
        </Toggle>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  stars: { flexDirection: 'row', marginLeft: -scaleSize(7) },
  star: { paddingHorizontal: scaleSize(7), paddingVertical: scaleSize(10) },
});
