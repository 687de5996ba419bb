import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ModalLayer } from '@/components/layers/ModalLayer';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppTexts, commonStyles } from '@/theme';

/** Buttons that come up under the finger, for taps that follow one another. */
export default function GalleryTaps() {
  const [pressed, setPressed] = useState<string[]>([]);
  const [isOpen, setOpen] = useState(false);
  const [isSent, setSent] = useState(false);
  const big = (label: string, effect = () => {}) => (
    <AppButton
      label={label}
      style={commonStyles.flex}
      onPress={() => {
        setPressed(labels => [...labels, label]);
        effect();
      }}
    />
  );
  return (
    <FeatureScreen title="Taps">
      <Text style={AppTexts.note} testID="pressed">
        {pressed.join(', ')}
      </Text>
      {big('Mở', () => setOpen(true))}
      {big(isSent ? 'Duyệt' : 'Trình duyệt', () => setSent(!isSent))}
      {big(`Thêm 1 (${pressed.length})`)}
      <ModalLayer visible={isOpen} style={styles.layer}>
        {big('Xong', () => setOpen(false))}
      </ModalLayer>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ layer: { paddingVertical: 60 } });
