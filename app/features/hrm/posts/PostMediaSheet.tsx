/*
 * Shows a post's text with its pictures and videos in a bottom sheet, and opens a tapped one in a
 * viewer. Whether the sheet is open follows from the `post` prop, while the tapped file is local
 * state. The sheet and the viewer work from the same filtered list, so the viewer has the same
 * files in the same order as the sheet.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { VideoThumbnail } from '@/components/media/VideoThumbnail';
import { WholePicture } from '@/components/media/WholePicture';
import { AvatarImage } from '@/components/people/AvatarImage';
import { TimeAgo } from '@/components/texts/TimeAgo';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import type { HrmPost, PostFile } from '../types';

interface Props {
  /** The sheet is open while this is set. */
  post: HrmPost | null;
  /**
   * Has to end in `post` becoming null, since nothing in here hides the sheet by itself. The sheet
   * and the close button in its header share it.
   */
  onClose: () => void;
}

/**
 * Files of other types are left out of the sheet and the viewer alike.
 */
const isShown = ({ type }: PostFile) => type === 'image' || type === 'video';

/** All pictures and videos of a post, one below the other. */
export function PostMediaSheet({ post, onClose }: Props) {
  // Null while no file is chosen. The viewer gets the setter as its `onClose`, so what it passes
  // on closing becomes the new choice.
  const [media, setMedia] = useState<FileMedia | null>(null);
  // Undefined while there is no post, hence the optional call where the files are drawn.
  const files = post?.files.filter(isShown);
  return (
    <>
      <BottomSheet
        visible={!!post}
        onClose={onClose}
        label="Ảnh và video"
        header={post && <Header post={post} onClose={onClose} />}
      >
        {!!post?.text.trim() && <Text style={styles.text}>{post.text.trim()}</Text>}
        {files?.map((file, index) => (
          <TouchableOpacity
            key={index}
            style={styles.file}
            activeOpacity={0.8}
            onPress={() => setMedia(file)}
            role="button"
            aria-label={file.type === 'image' ? 'Xem ảnh' : 'Xem video'}
          >
            {file.type === 'image' ? <WholePicture uri={file.uri} /> : <VideoThumbnail video={file} />}
          </TouchableOpacity>
        ))}
      </BottomSheet>
      <MediaViewer fileMedia={media} among={files} onClose={setMedia} />
    </>
  );
}

/**
 * The job title is nested in the text of the name, so both wrap as one and share the limit of two
 * lines.
 */
const Header = ({ post, onClose }: { post: HrmPost; onClose: () => void }) => (
  <View style={styles.header}>
    <AvatarImage user={post} />
    <View style={styles.author}>
      <Text style={AppTexts.strong} numberOfLines={2}>
        {post.hoTen}
        {!!post.tenChucVu_HienThi && <Text style={AppTexts.note}> - {post.tenChucVu_HienThi}</Text>}
      </Text>
      <TimeAgo time={post.created_time} />
    </View>
    <IconButton icon="close" label="Đóng" size={26} color={AppColors.deepGrey} onPress={onClose} />
  </View>
);

/**
 * `author` takes the width left between avatar and close button, so a long name wraps within it.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    borderBottomColor: AppColors.lightGrey,
    borderBottomWidth: StyleSheet.hairlineWidth,
    columnGap: scaleSize(10),
    flexDirection: 'row',
    marginBottom: scaleSize(10),
    paddingBottom: scaleSize(10),
  },
  author: { flex: 1 },
  text: { ...AppTexts.body, marginBottom: scaleSize(10) },
  file: { marginBottom: scaleSize(8) },
});
