import { StyleSheet, View } from 'react-native';

import { AppTextInput } from '@/components/inputs/AppTextInput';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { CheckRow } from '@/components/rows/CheckRow';
import { scaleSize } from '@/theme';

import type { ReportConfig } from './types';

interface Props {
  value: ReportConfig;
  onChange: (config: Partial<ReportConfig>) => void;
}

const answers = [
  { id: 'true', name: 'Đạt', isSelected: true },
  { id: 'false', name: 'Không', isSelected: false },
  { id: 'null', name: 'None', isSelected: null },
];
export const answerOf = (isSelected: boolean | null) =>
  answers.find(answer => answer.isSelected === isSelected)!.name;

/** What is written about the goods, and how packing and trims are. */
export const ReportConfigForm = ({ value, onChange }: Props) => (
  <View style={styles.form}>
    <AppTextInput
      label="Mô tả"
      inputProps={{
        value: value.moTa,
        onChangeText: moTa => onChange({ moTa }),
        placeholder: 'Nhập mô tả',
        autoCorrect: false,
      }}
    />
    <CheckRow
      title="Kiểm sau gấp"
      checked={value.isKiemSauGap}
      onChange={isKiemSauGap => onChange({ isKiemSauGap })}
    />
    <CheckRow
      title="Kiểm sau đóng hòm"
      checked={value.isKiemSauDongHom}
      onChange={isKiemSauDongHom => onChange({ isKiemSauDongHom })}
    />
    {value.listCheck.map(item => (
      <ChoiceChips
        key={item.id}
        label={item.name}
        entries={answers}
        isChosen={id => id === String(item.isSelected)}
        onPress={id =>
          onChange({
            listCheck: value.listCheck.map(held =>
              held === item
                ? { ...held, isSelected: answers.find(answer => answer.id === id)!.isSelected }
                : held,
            ),
          })
        }
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ form: { gap: scaleSize(12), paddingVertical: scaleSize(10) } });
