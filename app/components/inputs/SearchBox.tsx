import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { Strings } from '@/i18n';
import { AppColors, AppMetrics, AppTexts, scaleSize, unframed } from '@/theme';

import { Icon } from '../icons/Icon';
import { useTouch } from '../unsaved/unsavedTracker';
import { PlainInput } from './PlainInput';
import { useInputRef } from './typing';

interface Props extends Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'onFocus' | 'onBlur' | 'autoFocus' | 'autoCapitalize' | 'keyboardType'
> {
  placeHolder?: string;
  /** Gets what stands in the field: after quick typing `value` can still lack its last letters. */
  onSubmit: (text: string) => void;
  /** Also empties the field; the cursor stays in it unless this takes it out. */
  onClear: () => void;
  /** For a search box outside a title bar. */
  style?: StyleProp<ViewStyle>;
  /** At the right end while it is empty. */
  children?: ReactNode;
}

/** A field to search by, mostly of a title bar. */
export function SearchBox({
  value,
  placeHolder,
  onChangeText,
  onSubmit,
  onClear,
  style,
  children,
  ...input
}: Props) {
  const field = useInputRef();
  const touch = useTouch();
  return (
    <View style={[styles.box, style]}>
      <PlainInput
        ref={field}
        style={styles.input}
        value={value}
        onChangeText={text => {
          touch();
          onChangeText?.(text);
        }}
        onSubmitEditing={({ nativeEvent }) => onSubmit(nativeEvent.text.normalize('NFC'))}
        placeholder={placeHolder}
        placeholderTextColor={AppColors.greyMVA}
        aria-label={placeHolder ?? Strings.common.buttonSearch}
        returnKeyType="search"
        underlineColorAndroid="transparent"
        // Larger placeholders wouldn't fit in a title bar.
        maxFontSizeMultiplier={1.1}
        autoCorrect={false}
        {...input}
      />
      {value === '' ? (
        children
      ) : (
        <TouchableOpacity
          style={styles.clear}
          onPress={() => {
            field.current?.focus();
            onClear();
          }}
          role="button"
          aria-label="Xóa từ khóa"
        >
          <View style={styles.clearMark}>
            <Icon name="ios-close-outline" size={16} color={AppColors.white} />
          </View>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderRadius: 1,
    flex: 1,
    flexDirection: 'row',
    height: scaleSize(32),
    marginLeft: AppMetrics.padding / 2,
    paddingRight: scaleSize(5),
  },
  input: {
    ...AppTexts.body,
    flex: 1,
    height: '100%',
    minWidth: 0,
    ...unframed,
    paddingHorizontal: scaleSize(8),
    paddingVertical: 0,
  },
  clear: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(6) },
  clearMark: { backgroundColor: AppColors.lightGrey, borderRadius: 8, height: 16, width: 16 },
});
