import type { ReactNode } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { NumberField } from '@/components/inputs/NumberField';
import { PlainInput } from '@/components/inputs/PlainInput';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FormScrollView } from '@/platform/keyboard';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import type { EntryForm } from '../runs';
import { AutoRewardSlice } from '../slice';

interface Props {
  title: string;
  /** Whom the entry is for; missing for a new one. */
  about?: string;
  value: EntryForm;
  onChange: (value: EntryForm) => void;
  onSave: () => void;
  /** Fields or rows that say whom the entry is for, or which results it is based on. */
  children: ReactNode;
}

const Input = ({ style, ...input }: TextInputProps) => (
  <PlainInput
    placeholderTextColor={AppColors.greyMVA}
    autoCorrect={false}
    aria-label={input.placeholder}
    style={[styles.input, style]}
    {...input}
  />
);

/** The page of one entry, with the two fields that people write. */
export const EntryFormScreen = ({ title, about, value, onChange, onSave, children }: Props) => (
  <FeatureScreen slice={AutoRewardSlice} title={title} about={about}>
    <FormScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      {children}
      <InfoRow name="Ghi chú:" />
      <Input
        placeholder="Nhập ghi chú"
        value={value.ghiChu}
        onChangeText={ghiChu => onChange({ ...value, ghiChu })}
        multiline
        // If the input scrolled by itself, iOS would leave its last lines under the keyboard.
        scrollEnabled={false}
        style={styles.note}
      />
      <InfoRow name="Số tiền:" />
      <NumberField
        inLine
        amount
        label="Số tiền"
        placeholder="Nhập số tiền"
        value={value.soTien}
        // An empty amount is saved as 0, so the field shows 0.
        onChange={soTien => onChange({ ...value, soTien: soTien || '0' })}
        style={[styles.input, styles.amount]}
      />
      <AppButton label="Lưu lại" onPress={onSave} style={styles.save} />
    </FormScrollView>
  </FeatureScreen>
);

const styles = StyleSheet.create({
  page: { paddingBottom: scaleSize(100) },
  input: {
    ...AppTexts.body,
    borderColor: AppColors.blueFacebook,
    borderRadius: 3,
    borderWidth: 1,
    margin: scaleSize(5),
    padding: scaleSize(10),
  },
  note: { minHeight: scaleSize(150), textAlignVertical: 'top' },
  amount: { ...AppTexts.heading, width: 'auto' },
  save: {
    alignSelf: 'center',
    backgroundColor: AppColors.deepAccent,
    borderColor: AppColors.deepAccent,
    marginTop: scaleSize(15),
    width: '70%',
  },
});
