import { type ReactNode, type Ref, useRef, useState } from 'react';
import {
  Image,
  Keyboard,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { AppImages } from '@/config/AppImages';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';
import { growing } from './GrowingInput';

interface Props {
  /** For `focus()`; the one in `inputProps` serves as well. */
  ref?: Ref<TextInput>;
  label?: string;
  style?: StyleProp<ViewStyle>;
  inputProps?: TextInputProps & { ref?: Ref<TextInput> };
}

/** The bordered box; the border tells at a glance which fields are filled. */
function FieldBox({ value, children }: { value?: string; children: ReactNode }) {
  return (
    <View style={[styles.box, { borderColor: value?.trim() ? AppColors.accent : AppColors.lightGrey }]}>
      {children}
    </View>
  );
}

export function AppTextInput({
  ref,
  label = '',
  errorMessage,
  grows,
  style,
  inputProps = {},
}: Props & {
  errorMessage?: string;
  /** For texts of several lines. */
  grows?: boolean;
}) {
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
      <FieldBox value={inputProps.value}>
        <TextInput
          ref={ref}
          underlineColorAndroid="transparent"
          spellCheck={false}
          placeholderTextColor={AppColors.greyMVA}
          aria-label={label || inputProps.placeholder}
          {...(grows && { multiline: true, autoCorrect: false })}
          {...inputProps}
          style={[styles.input, grows && [styles.lines, growing], inputProps.style]}
        />
      </FieldBox>
    </View>
  );
}

export function AppPasswordInput({ ref, label = '', style, inputProps = {} }: Props) {
  const [hidden, setHidden] = useState(true);
  return (
    <View style={style}>
      {label ? <Text style={commonStyles.label}>{label}</Text> : null}
      <FieldBox value={inputProps.value}>
        <TextInput
          ref={ref}
          allowFontScaling={false}
          underlineColorAndroid="transparent"
          style={styles.input}
          autoCorrect={false}
          textContentType="none"
          autoComplete="off"
          spellCheck={false}
          placeholderTextColor={AppColors.greyMVA}
          aria-label={label || inputProps.placeholder}
          onSubmitEditing={Keyboard.dismiss}
          {...inputProps}
          secureTextEntry={hidden}
        />
        <TouchableOpacity
          style={styles.eye}
          onPress={() => setHidden(!hidden)}
          role="button"
          aria-label={hidden ? 'Hiện mật khẩu' : 'Ẩn mật khẩu'}
        >
          <Image source={hidden ? AppImages.eye : AppImages.eyeSlash} style={styles.eyePicture} alt="" />
        </TouchableOpacity>
      </FieldBox>
    </View>
  );
}

/** For fields whose neighbour moves the cursor on. */
export const useInputRef = () => useRef<TextInput>(null);

export const movesOnTo = (next: ReturnType<typeof useInputRef>): TextInputProps => ({
  returnKeyType: 'next',
  submitBehavior: 'submit',
  onSubmitEditing: () => next.current?.focus(),
});

/** Codes and addresses: the keyboard changes nothing. */
export const takenAsTyped: TextInputProps = { autoCapitalize: 'none', autoCorrect: false };

const styles = StyleSheet.create({
  box: { borderRadius: scaleSize(5), borderWidth: 1, flexDirection: 'row', overflow: 'hidden' },
  input: {
    ...AppTexts.body,
    backgroundColor: AppColors.white,
    flex: 1,
    height: scaleSize(48),
    minWidth: 0,
    outlineColor: AppColors.secondary2,
    paddingHorizontal: scaleSize(12),
  },
  lines: { height: 'auto', minHeight: scaleSize(48), paddingVertical: scaleSize(12) },
  eyePicture: { height: scaleSize(20), width: scaleSize(25) },
  eye: { alignItems: 'center', height: scaleSize(48), justifyContent: 'center', width: scaleSize(48) },
});
