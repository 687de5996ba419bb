import { StyleSheet, Text, View } from 'react-native';

import { AppColors, commonStyles, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';
import { boxedText, FieldBox, type FieldProps, lockedField } from './FieldBox';
import { growing } from './GrowingInput';
import { PlainInput } from './PlainInput';
import { iphoneDefaults } from './typing';

export function AppTextInput({
  ref,
  label = '',
  errorMessage,
  grows,
  style,
  inputProps = {},
}: FieldProps & {
  errorMessage?: string;
  /** For texts of several lines. */
  grows?: boolean;
}) {
  const locked = inputProps.editable === false;
  return (
    <View style={style}>
      {(label || errorMessage) && (
        <View style={commonStyles.labelWrapper}>
          <Text style={commonStyles.label}>{label}</Text>
          {errorMessage && (
            <Text style={commonStyles.error} role="alert">
              {errorMessage}
              {'  '}
              <Icon name="information-circle-outline" size={scaleSize(12)} color="#B21E1E" />
            </Text>
          )}
        </View>
      )}
      <FieldBox value={inputProps.value} locked={locked}>
        <PlainInput
          ref={ref}
          underlineColorAndroid="transparent"
          spellCheck={false}
          placeholderTextColor={AppColors.greyMVA}
          aria-label={label || inputProps.placeholder}
          // If the field could scroll by itself, its last lines would stay under the keyboard on iPhones.
          {...(grows && { multiline: true, scrollEnabled: false })}
          {...iphoneDefaults}
          {...inputProps}
          style={[boxedText, grows && [styles.lines, growing], locked && lockedField, inputProps.style]}
        />
      </FieldBox>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { height: 'auto', minHeight: scaleSize(48), paddingVertical: scaleSize(12) },
});
