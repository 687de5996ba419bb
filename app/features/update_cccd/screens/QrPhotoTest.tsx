import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { codeInPhoto } from '@/platform/camera';
import { choosePhotos } from '@/platform/filePicker';
import { AppTexts, scaleSize } from '@/theme';

/** Tries out how QR codes are read from photos. */
export default function QrPhotoTest() {
  const [message, setMessage] = useState('');
  const open = async () => {
    const [photo] = await choosePhotos(1);
    if (photo) setMessage(`message:${(await codeInPhoto(photo.uri)) ?? null}`);
  };
  return (
    <FeatureScreen title="QR">
      <AppButton label="Open photo" onPress={() => void open()} style={styles.button} />
      <Text style={styles.message}>{message}</Text>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  button: { margin: scaleSize(20) },
  message: { ...AppTexts.body, textAlign: 'center' },
});
