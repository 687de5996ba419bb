import { useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';
import { BottomSheet } from './BottomSheet';

export interface ChoiceEntry {
  icon: string;
  text: string;
  color?: string;
  onPress: () => void;
}

interface Props {
  visible: boolean;
  onClose: () => void;
  title?: string;
  entries: ChoiceEntry[];
}

/** Sheet with a few actions. The chosen one runs once the sheet has closed. */
export function ChoiceSheet({ visible, onClose, title, entries }: Props) {
  const chosen = useRef<() => void>(undefined);
  const act = () => {
    const action = chosen.current;
    chosen.current = undefined;
    action?.();
  };
  // Forgets an earlier choice, as the sheet may have been opened again before it had closed.
  const dismiss = () => {
    chosen.current = undefined;
    onClose();
  };
  return (
    <BottomSheet visible={visible} onClose={dismiss} onClosed={act} title={title}>
      {entries.map(({ icon, text, color = AppColors.primary, onPress }) => (
        <TouchableOpacity
          key={text}
          style={styles.entry}
          onPress={() => {
            chosen.current = onPress;
            onClose();
          }}
          role="button"
          aria-label={text}
        >
          <Icon name={icon} size={scaleSize(24)} color={color} />
          <Text style={[styles.text, { color }]}>{text}</Text>
        </TouchableOpacity>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  entry: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(14),
    minHeight: scaleSize(50),
  },
  text: { ...font(16), flex: 1 },
});
