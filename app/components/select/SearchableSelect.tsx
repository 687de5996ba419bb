/*
 * Draws a form field with the texts of the chosen entries and, next to it, the sheet to choose
 * them from. It holds no selection itself: a press opens `SelectModal` through its handle, taps
 * there reach the caller's `onSelected`, and the field shows the new text once the caller passes
 * new `selectedItems`.
 */
import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';
import type { Entries } from './entries';
import { type SelectHandle, SelectModal, type SelectOptions } from './SelectModal';

interface Options<T> extends Omit<SelectOptions<T>, 'ref'> {
  /** What the field says of a chosen entry. */
  renderSelectedText?: (entry: T) => string;
  /**
   * A string is drawn as dimmed text on one line; any other node is rendered as it is, and only
   * while nothing is chosen.
   */
  placeholder?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The field of forms whose list is usually searched. */
export function SearchableSelect<T>(props: Options<T> & Entries<T>) {
  // `SelectModal` has no default for `allowSearch` and would leave the search out, so the default
  // is set here and passed after the spread props.
  const { renderSelectedText, placeholder = '', style, allowSearch = true } = props;
  const sheet = useRef<SelectHandle>(null);
  const { selectedItems, renderItemText, searchLabel } = props;
  // Two chosen entries "A" and "B" give "A, B"; an empty selection gives '', which brings up the
  // placeholder.
  const text = selectedItems.map(renderSelectedText ?? renderItemText).join(', ');
  return (
    <>
      <TouchableOpacity
        style={[styles.field, style]}
        onPress={() => sheet.current?.showModal()}
        role="button"
        aria-label={[searchLabel, text].filter(Boolean).join(': ') || 'Chọn'}
      >
        <View style={styles.content}>
          {text || typeof placeholder === 'string' ? (
            <Text style={[styles.text, !text && styles.placeholder]} numberOfLines={1}>
              {text || placeholder}
            </Text>
          ) : (
            placeholder
          )}
        </View>
        <View style={styles.glyph}>
          <Icon name="chevron-down" size={17} color={AppColors.greyMVA} />
        </View>
      </TouchableOpacity>
      <SelectModal {...props} ref={sheet} allowSearch={allowSearch} />
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    borderColor: AppColors.lightGrey,
    borderRadius: 5,
    borderWidth: 1,
    flexDirection: 'row',
    minHeight: scaleSize(34),
  },
  content: { flex: 1, justifyContent: 'center', paddingLeft: scaleSize(10) },
  text: AppTexts.body,
  placeholder: { opacity: 0.3 },
  glyph: { alignItems: 'center', justifyContent: 'center', width: scaleSize(32) },
});
