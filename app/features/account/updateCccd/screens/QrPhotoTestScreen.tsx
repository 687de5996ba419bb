/*
 * Lets the user pick a photo and prints the text of the code found in it. A found text disappears
 * after ten seconds.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { codeInPhoto } from '@/platform/camera';
import { choosePhotos } from '@/platform/filePicker';
import { AppTexts, scaleSize } from '@/theme';

/** Tries out how QR codes are read from photos. */
export default function QrPhotoTestScreen() {
  // Undefined means nothing to show, while a null text means a photo was read without finding a
  // code and prints "message:null".
  const [read, setRead] = useState<{ text: string | null }>();
  useEffect(() => {
    // A null or empty text starts no timer, so its message stays until the next photo.
    if (!read?.text) return;
    const timer = setTimeout(() => setRead(undefined), 10_000);
    // Without this, the timer of an earlier photo would wipe the message of a newer one too soon.
    return () => clearTimeout(timer);
  }, [read]);
  const open = async () => {
    const [photo] = await choosePhotos(1);
    // If no photo was chosen, the earlier message stays.
    if (photo) setRead({ text: (await codeInPhoto(photo.uri)) ?? null });
  };
  return (
    <FeatureScreen title="QR">
      <AppButton label="Open photo" onPress={() => void open()} style={styles.button} />
      <Text style={styles.message}>{read && `message:${read.text}`}</Text>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  button: { margin: scaleSize(20) },
  message: { ...AppTexts.body, textAlign: 'center' },
});
