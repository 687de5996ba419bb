/*
 * Large buttons sit in places where another one appears or a label changes after a press, and
 * every press is written to a list at the top. The order of that list shows which button received
 * each tap, including those inside the modal layer.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ModalLayer } from '@/components/layers/ModalLayer';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppColors, AppTexts } from '@/theme';

/** Buttons that come up under the finger, for taps that follow one another. */
export default function GalleryTaps() {
  const [pressed, setPressed] = useState<string[]>([]);
  const [isOpen, setOpen] = useState(false);
  const [isSent, setSent] = useState(false);
  const note = (label: string) => setPressed(labels => [...labels, label]);
  // Called as a function, not used as a component: a component defined here would be a new type on
  // each render, and its button would be remounted between taps.
  const big = (label: string, effect = () => {}) => (
    <TouchableOpacity
      style={styles.button}
      role="button"
      aria-label={label}
      onPress={() => {
        // Records the label the button bore when it was rendered; after two presses the counting
        // button is noted as "Thêm 1 (2)".
        note(label);
        effect();
      }}
    >
      <Text style={AppTexts.strong}>{label}</Text>
    </TouchableOpacity>
  );
  return (
    <FeatureScreen title="Taps">
      <Text style={AppTexts.note} testID="pressed">
        {pressed.join(', ')}
      </Text>
      {big('Mở', () => setOpen(true))}
      {big(isSent ? 'Duyệt' : 'Trình duyệt', () => setSent(!isSent))}
      {big(`Thêm 1 (${pressed.length})`)}
      <AppButton label="Gửi" onPress={() => note('Gửi')} />
      <ModalLayer visible={isOpen} style={styles.layer}>
        {big('Xong', () => setOpen(false))}
      </ModalLayer>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    flex: 1,
    justifyContent: 'center',
    margin: 4,
  },
  layer: { paddingVertical: 60 },
});
