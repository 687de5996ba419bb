/*
 * Draws one term with its meaning and offers the same deeds in two ways: as buttons of a swiped
 * row, and through a menu button that calls onMore. The row checks no rights itself, so the caller
 * must leave out of deeds what the user may not do.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import type { ChoiceEntry } from '@/components/layers/ChoiceSheet';
import { SwipeRow } from '@/components/lists/SwipeRow';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { DictionaryEntry } from './types';

interface Props {
  entry: DictionaryEntry;
  /** What the user may do about it. */
  deeds: ChoiceEntry[];
  /** Opens the same actions as a menu, for users who don't swipe the row. */
  onMore: () => void;
}

export function EntryRow({ entry: { engWord, vnWord }, deeds, onMore }: Props) {
  // Built once and used in both results below, either bare or inside SwipeRow, so the two can't
  // come to look different.
  const row = (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.term} selectable>
          {engWord}
        </Text>
        <Text style={styles.meaning}>{vnWord}</Text>
      </View>
      {deeds.length > 0 && (
        <IconButton
          icon="ellipsis-vertical"
          label={phrase`Sửa hoặc xóa ${engWord}`}
          color={AppColors.greyMVA}
          size={20}
          onPress={onMore}
        />
      )}
    </View>
  );
  // With no deeds the bare row is returned: the menu button is already left out above, and there
  // is nothing to swipe to.
  if (!deeds.length) return row;
  return (
    <SwipeRow
      buttons={deeds.map(({ text, color, onPress }) => ({
        name: text,
        label: phrase`${text} ${engWord}`,
        color,
        onPress,
      }))}
    >
      {row}
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  row: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.grey,
    borderWidth: 0.5,
    flexDirection: 'row',
  },
  texts: { flex: 1, gap: scaleSize(6), padding: 10 },
  term: { ...AppTexts.heading, color: AppColors.blue },
  meaning: AppTexts.body,
});
