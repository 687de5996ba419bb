import { useState } from 'react';
import { Image, StyleSheet, TouchableOpacity } from 'react-native';

import { MediaViewer } from '@/components/media/MediaViewer';
import { AppImages } from '@/config/AppImages';
import { AppColors, scaleSize } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

/** Picture of a menu; a tap shows it full-screen. */
export function MenuPicture({ uri, name }: { uri?: string; name: string }) {
  const [open, setOpen] = useState(false);
  if (!uri)
    return <Image source={AppImages.empty_image} style={styles.picture} resizeMode="contain" aria-hidden />;
  return (
    <>
      <TouchableOpacity onPress={() => setOpen(true)} role="button" aria-label={`Ảnh ${name}`}>
        <Image
          source={{ uri: fileUrl(uri) }}
          style={styles.picture}
          resizeMode="contain"
          resizeMethod="resize"
        />
      </TouchableOpacity>
      <MediaViewer fileMedia={open ? { uri: fileUrl(uri) } : null} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: {
    borderColor: AppColors.lineDivider,
    borderRadius: scaleSize(6),
    borderWidth: 1,
    height: scaleSize(70),
    width: scaleSize(120),
  },
});
