/*
 * Offers the feature's instruction video: a thumbnail with a hint, and a viewer that opens on a
 * tap. `shown` is null until then, and the tap sets it to the one video of this screen.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { VideoThumbnail } from '@/components/media/VideoThumbnail';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppTexts, scaleSize } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

const video: FileMedia = { uri: fileUrl('update_cccd/hdsd/hdsd_update_cccd.mp4'), type: 'video' };

export default function HDSD_UpdateCCCDContainer() {
  // The setter itself serves as the viewer's `onClose`, so whatever the viewer passes on closing
  // becomes the new state.
  const [shown, setShown] = useState<FileMedia | null>(null);
  return (
    <FeatureScreen title="HDSD">
      <TouchableOpacity onPress={() => setShown(video)} role="button">
        <VideoThumbnail video={video} />
        <Text style={styles.hint}>Bấm để xem hướng dẫn</Text>
      </TouchableOpacity>
      <MediaViewer fileMedia={shown} onClose={setShown} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  hint: { ...AppTexts.body, marginVertical: scaleSize(14), textAlign: 'center' },
});
