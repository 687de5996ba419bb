/*
 * Plays and shows media from the file server in two ways. Most buttons set the media state, which
 * opens the viewer with a video, an image or base64 data, while the last two drive the in-page
 * player through its ref. The two ways share no state, only the demo video's address.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { VideoPlayerCustom, type VideoPlayerHandle } from '@/components/video/VideoPlayerCustom';
import { EnvConfig } from '@/config/EnvConfig';
import { commonStyles, widthShare } from '@/theme';

/**
 * Adds no slash after IP_SERVER, so that setting has to end with one, and path must not begin with
 * one.
 */
const onFileServer = (path: string) => `${EnvConfig.IP_SERVER}office_files/${path}`;

const demoVideo = onFileServer('y_tuong/gop_y.mp4');

/**
 * Wraps FileReader's callback in a promise so that callers can await it. The result is a whole
 * data URL, with its 'data:' prefix, not bare base64. The cast is needed because result is also
 * typed as ArrayBuffer or null, though readAsDataURL yields a string.
 */
async function asBase64(address: string) {
  const picture = await (await fetch(address)).blob();
  return new Promise<string>(resolve => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.readAsDataURL(picture);
  });
}

export default function GalleryMedia() {
  const [media, setMedia] = useState<FileMedia | null>(null);
  const player = useRef<VideoPlayerHandle>(null);
  const cover = onFileServer('covers/default.jpg');
  // Labels double as React keys, so they must differ. The base64 entry opens the viewer only once
  // the picture has been downloaded and converted, whereas the others open it at once.
  const entries: [string, () => void][] = [
    ['Xem video', () => setMedia({ uri: demoVideo, type: 'video' })],
    ['Ảnh base64', async () => setMedia({ uri: await asBase64(cover), type: 'base64' })],
    ['Ảnh trên máy chủ', () => setMedia({ uri: cover, type: 'image' })],
    ['Video hỏng', () => setMedia({ uri: onFileServer('y_tuong/khong/co.mp4'), type: 'video' })],
    ['Phát đoạn dưới', () => player.current?.playThisVideo(true)],
    ['Dừng đoạn dưới', () => player.current?.playThisVideo(false)],
  ];
  return (
    <FeatureScreen title="Media">
      <View style={[commonStyles.content, styles.entries]}>
        {entries.map(([label, onPress]) => (
          <AppButton key={label} label={label} onPress={onPress} />
        ))}
      </View>
      <VideoPlayerCustom
        ref={player}
        source={{ uri: demoVideo }}
        style={styles.inPage}
        title="Đoạn trong trang"
        paused
        muted
        scrubbing={500}
        tapAnywhereToPause
        disableBack
      />
      <MediaViewer fileMedia={media} onClose={setMedia} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  entries: { gap: 10, paddingVertical: 20 },
  inPage: { height: widthShare(62) },
});
