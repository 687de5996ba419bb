import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { Icon } from '@/components/icons/Icon';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { AppColors, scaleSize } from '@/theme';

import type { Brush } from './types';

export const colors: Record<string, string> = {
  Đỏ: '#E50000',
  Cam: '#f58d34',
  Xanh: '#2085ef',
  Lục: '#186429',
  Đen: '#000000',
};

const THICKNESS = [
  { id: 1, name: 'Mảnh' },
  { id: 2, name: 'Vừa' },
  { id: 3, name: 'Dày' },
  { id: 5, name: 'Rất dày' },
];
const OPACITY = [
  { id: 0.3, name: 'Mờ 30%' },
  { id: 0.6, name: 'Mờ 60%' },
  { id: 1, name: 'Rõ' },
];

interface Props {
  brush: Brush;
  onChange: (brush: Brush) => void;
  onUndo: () => void;
  onClear: () => void;
}

interface ToolProps {
  icon: string;
  label: string;
  chosen?: boolean;
  onPress: () => void;
}

const Tool = ({ icon, label, chosen, onPress }: ToolProps) => (
  <TouchableOpacity
    style={[styles.tool, chosen && styles.chosen]}
    onPress={onPress}
    role="button"
    aria-label={label}
    aria-pressed={chosen}
  >
    <Icon name={icon} size={scaleSize(22)} color={AppColors.secondary2} />
  </TouchableOpacity>
);

/** Brush settings, and buttons to undo and clear. */
export const BrushBar = ({ brush, onChange, onUndo, onClear }: Props) => (
  <View style={styles.bar}>
    <View style={styles.row}>
      <Tool icon="arrow-undo-outline" label="Hoàn tác" onPress={onUndo} />
      <Tool icon="trash-outline" label="Xóa hết nét vẽ" onPress={onClear} />
      <Tool
        icon="backspace-outline"
        label="Tẩy"
        chosen={brush.erases}
        onPress={() => onChange({ ...brush, erases: !brush.erases })}
      />
      {Object.entries(colors).map(([name, color]) => (
        <Toggle
          key={name}
          style={[styles.color, { backgroundColor: color }, color === brush.color && styles.inUse]}
          onPress={() => onChange({ ...brush, color, erases: false })}
          role="radio"
          aria-checked={color === brush.color}
          aria-label={name}
        />
      ))}
    </View>
    <ChoiceChips
      label="Độ dày"
      inLine
      entries={THICKNESS}
      isChosen={id => id === brush.thickness}
      onPress={thickness => onChange({ ...brush, thickness, erases: false })}
    />
    <ChoiceChips
      label="Độ đậm"
      inLine
      entries={OPACITY}
      isChosen={id => id === brush.opacity}
      onPress={opacity => onChange({ ...brush, opacity, erases: false })}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    backgroundColor: AppColors.white,
    borderTopColor: AppColors.lightGrey,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingVertical: scaleSize(4),
  },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(10),
  },
  tool: { borderRadius: 8, padding: scaleSize(10) },
  chosen: { backgroundColor: AppColors.lightBlue },
  color: { borderRadius: scaleSize(15), height: scaleSize(30), width: scaleSize(30) },
  inUse: { borderColor: AppColors.white, borderWidth: 3, boxShadow: `0 0 0 2px ${AppColors.secondary2}` },
});
