import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { ButtonAction } from '../buttons/headerButtons';
import { ModalLayer } from './ModalLayer';

export interface HeaderMenuEntry {
  text: string;
  onPress: () => void;
}

/** The button at the right of a title bar that unfolds a few things to do under itself. */
export function HeaderMenu({ entries }: { entries: HeaderMenuEntry[] }) {
  const { top } = useSafeAreaInsets();
  const [open, setOpen] = useState(false);
  const hide = () => setOpen(false);
  return (
    <>
      <ButtonAction iconName="menu" iconSize={24} onPress={() => setOpen(true)} />
      <ModalLayer visible={open} onBack={hide} onBackdropPress={hide} dim={0.1} slide={150} fade>
        <View style={[styles.menu, { marginTop: top + AppMetrics.header }]}>
          {entries.map(({ text, onPress }, index) => (
            <TouchableOpacity
              key={text}
              style={[styles.entry, index > 0 && styles.line]}
              onPress={() => {
                hide();
                onPress();
              }}
              role="menuitem"
            >
              <Text style={AppTexts.body}>{text}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </ModalLayer>
    </>
  );
}

const styles = StyleSheet.create({
  menu: {
    alignSelf: 'flex-end',
    backgroundColor: AppColors.white,
    borderRadius: scaleSize(6),
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
    marginRight: scaleSize(8),
    minWidth: scaleSize(170),
  },
  entry: { justifyContent: 'center', minHeight: scaleSize(44), paddingHorizontal: scaleSize(16) },
  line: { borderTopColor: AppColors.lineDivider, borderTopWidth: 1 },
});
