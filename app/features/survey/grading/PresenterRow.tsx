/*
 * Shows one presenter as a card with a text field and a button for removal. It holds no state: the
 * typed text goes up through `onChangeText` and returns in `presenter`, so the parent has to store
 * it for the field to keep it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { Presenter } from './presenters';

interface Props {
  presenter: Presenter;
  /**
   * Gets the whole text after each change, not just the typed characters.
   */
  onChangeText: (text: string) => void;
  onRemove: () => void;
}

/** Somebody who presents, and what. */
export const PresenterRow = ({ presenter, onChangeText, onRemove }: Props) => {
  const { hoTen, maNS, noiDungCaiTien } = presenter;
  // The personnel code is trimmed for display only; `presenter` keeps it as it came, blanks
  // included.
  return (
    <View style={[commonStyles.card, styles.card]}>
      <View style={commonStyles.row}>
        <Text style={[AppTexts.rowTitle, commonStyles.flex]} numberOfLines={2}>
          {phrase`${hoTen} (${maNS.trim()})`}
        </Text>
        <RemoveButton label={phrase`Bỏ ${hoTen}`} onPress={onRemove} />
      </View>
      <AppTextInput
        grows
        inputProps={{
          'aria-label': phrase`Nội dung của ${hoTen}`,
          placeholder: 'Nội dung Dự án/Sáng kiến/Cải tiến',
          value: noiDungCaiTien,
          onChangeText,
          style: styles.text,
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { padding: scaleSize(10), rowGap: scaleSize(4) },
  text: { paddingHorizontal: scaleSize(12) },
});
