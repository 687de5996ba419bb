import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { Icon } from '@/components/icons/Icon';
import { SwipeRow } from '@/components/lists/SwipeRow';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';

import type { ChosenError, RecordedError } from './types';

const Cells = ({ texts, heading }: { texts: (string | null | undefined)[]; heading?: boolean }) =>
  texts.map((text, index) => (
    <Text
      key={index}
      style={[
        heading ? styles.heading : index < 2 ? AppTexts.body : AppTexts.fine,
        index < 2 ? styles.wide : styles.code,
      ]}
    >
      {text}
    </Text>
  ));

const Head = ({ last }: { last: string }) => (
  <View style={[styles.row, styles.head]}>
    <Cells
      heading
      texts={[
        Strings.screens.quality.loi.toUpperCase(),
        Strings.screens.quality.chiTiet.toUpperCase(),
        'MÃ NV',
      ]}
    />
    <Text style={[styles.heading, styles.lastHeading]}>{last}</Text>
  </View>
);

interface ChosenProps {
  errors: ChosenError[];
  onRemove: (error: ChosenError) => void;
}

/** What was found on the garment in hand; a swipe or a press takes an error back. */
export const ChosenErrors = ({ errors, onRemove }: ChosenProps) => (
  <View>
    <Head last="" />
    {errors.map(error => (
      <SwipeRow key={error.id} way={50} onSwipe={() => onRemove(error)}>
        <View style={styles.row}>
          <Cells texts={[error.tenLoi, error.tenChiTiet, error.maNS]} />
          <TouchableOpacity
            style={styles.last}
            onPress={() => onRemove(error)}
            role="button"
            aria-label={`Bỏ lỗi ${error.tenLoi}`}
          >
            <Icon name="trash-outline" size={scaleSize(22)} color={AppColors.danger} />
          </TouchableOpacity>
        </View>
      </SwipeRow>
    ))}
  </View>
);

interface RecordedProps {
  errors: RecordedError[];
  /** Missing until it is known which errors are already repaired. */
  onFixed?: (error: RecordedError) => void;
}

/** What has to be repaired, each error with its box to tick. */
export const RecordedErrors = ({ errors, onFixed }: RecordedProps) => (
  <View>
    <Head last="TT" />
    {errors.map((error, index) => {
      const { idKiem, tenLoi, tenChiTiet, maNS, daSua } = error;
      return (
        <View key={index} style={styles.row}>
          <Cells texts={[tenLoi, tenChiTiet, maNS]} />
          <Toggle
            style={styles.last}
            disabled={!onFixed || daSua || !(idKiem > 0)}
            onPress={() => onFixed?.(error)}
            role="checkbox"
            aria-checked={daSua}
            aria-label={`Đã sửa ${tenLoi}, ${tenChiTiet}`}
          >
            <Icon
              name={daSua ? 'checkbox' : 'square-outline'}
              size={scaleSize(32)}
              color={daSua ? AppColors.deepAccent : AppColors.greyMVA}
            />
          </Toggle>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { ...commonStyles.linedRow, gap: scaleSize(6), minHeight: scaleSize(56), paddingLeft: scaleSize(8) },
  head: { backgroundColor: AppColors.section, minHeight: scaleSize(30) },
  heading: AppTexts.badge,
  wide: { flex: 1 },
  code: { width: scaleSize(78) },
  lastHeading: { textAlign: 'center', width: scaleSize(56) },
  last: { alignItems: 'center', alignSelf: 'stretch', justifyContent: 'center', width: scaleSize(56) },
});
