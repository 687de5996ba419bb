import { type ReactNode, type Ref, useRef, useState } from 'react';
import {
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
import Svg, { Path } from 'react-native-svg';

import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';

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
  style,
  inputProps = {},
}: Props & { errorMessage?: string }) {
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
          {...inputProps}
          style={[styles.input, inputProps.style]}
        />
      </FieldBox>
    </View>
  );
}

export function AppPasswordInput({ ref, label = '', style, inputProps = {} }: Props) {
  const [hidden, setHidden] = useState(true);
  const Eye = hidden ? EyeIcon : EyeSlashIcon;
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
          <Eye />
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

const eye = { width: scaleSize(25), height: scaleSize(20), viewBox: '0 0 25 20' };
const line = { stroke: AppColors.primary, strokeWidth: 1.5, strokeLinecap: 'round', fill: 'none' } as const;
const lid = 'M2 10 C6 4 9.5 2.5 12.5 2.5 S19 4 23 10 C19 16 15.5 17.5 12.5 17.5 S6 16 2 10 Z';

const EyeIcon = () => (
  <Svg {...eye}>
    <Path d={lid} {...line} />
    <Path d="M12.5 6.5 a3.5 3.5 0 1 0 0.01 0 Z" {...line} />
  </Svg>
);

const EyeSlashIcon = () => (
  <Svg {...eye}>
    <Path d={lid} {...line} />
    <Path d="M12.5 6.5 a3.5 3.5 0 1 0 0.01 0 Z M4 18.5 L21 1.5" {...line} />
  </Svg>
);

const styles = StyleSheet.create({
  box: { borderRadius: scaleSize(5), borderWidth: 1, flexDirection: 'row', overflow: 'hidden' },
  input: {
    ...AppTexts.body,
    backgroundColor: AppColors.white,
    flex: 1,
    height: scaleSize(48),
    minWidth: 0,
    outlineColor: AppColors.secondary2,
    paddingHorizontal: scaleSize(24),
  },
  eye: { alignItems: 'center', height: scaleSize(48), justifyContent: 'center', width: scaleSize(48) },
});
