/*
 * Draws the comments of a task: rows with author, text, files and time, a title with their number,
 * and a bar that leads to writing one. No state is kept here; presses and deletions go to the
 * callbacks. The list decides who may delete by comparing each comment's author with the current
 * user, and a row shows its button only if it was given a handler.
 */
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Icon } from '@/components/icons/Icon';
import { Strings } from '@/i18n';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { lookOf } from '@/utils/fileTypes';
import { fileUrl, getAvatarSource } from '@/utils/fileUrl';

import { isPicture } from './rules';
import type { TaskComment, TaskFile } from './types';

/**
 * A picture is drawn from its address, with its name as the label since no text is visible. Other
 * files get an icon chosen by name and type, with the name below it on at most two lines.
 */
const CommentFileTile = ({ file }: { file: TaskFile }) =>
  isPicture(file) ? (
    <Image
      source={{ uri: fileUrl(file.uri) }}
      style={styles.picture}
      resizeMethod="resize"
      aria-label={file.name}
    />
  ) : (
    <View style={styles.document}>
      <Icon
        set="fa"
        name={lookOf(file.name, file.type).icon}
        size={scaleSize(36)}
        color={AppColors.deepGrey}
      />
      <Text style={styles.fileName} numberOfLines={2}>
        {file.name}
      </Text>
    </View>
  );

interface RowProps {
  comment: TaskComment;
  /**
   * Left out for a comment by somebody else; the row then draws no delete button.
   */
  onDelete?: () => void;
}

/**
 * Text and files are each skipped when empty, so a comment made of files alone leaves no blank
 * line above them. The files scroll sideways, which keeps the row's height the same for two files
 * or ten.
 */
const CommentRow = ({ comment: { hoTen, text, files, thoiGian }, onDelete }: RowProps) => (
  <View style={styles.row}>
    <Image source={getAvatarSource(null)} style={styles.avatar} />
    <View style={styles.content}>
      <Text style={AppTexts.strong} numberOfLines={1}>
        {hoTen}
      </Text>
      {text !== '' && <Text style={AppTexts.body}>{text}</Text>}
      {files.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.files}>
          {files.map(file => (
            <CommentFileTile key={file.id} file={file} />
          ))}
        </ScrollView>
      )}
      <View style={styles.foot}>
        <Text style={AppTexts.note}>{thoiGian}</Text>
        {onDelete && <RemoveButton label="Xóa bình luận" onPress={onDelete} />}
      </View>
    </View>
  </View>
);

interface ListProps {
  comments: TaskComment[];
  /**
   * Gets the whole comment, so the caller can use more of it than the id.
   */
  onDelete: (comment: TaskComment) => void;
}

/** Everybody takes back their own comments only. */
export function CommentList({ comments, onDelete }: ListProps) {
  // Ownership goes by `maNS`, as names can be shared by several people. The hook has to stay above
  // the return for an empty list: hooks must run in the same order on every render.
  const { maNS } = useUser();
  if (!comments.length) return <Text style={styles.empty}>{Strings.common.emptyList}</Text>;
  return comments.map(comment => (
    <CommentRow
      key={comment.id}
      comment={comment}
      onDelete={comment.nguoiTao === maNS ? () => onDelete(comment) : undefined}
    />
  ));
}

/**
 * Two comments give a title that ends in `(2)`, and an empty list one that ends in `(0)`.
 */
export const commentsTitle = (comments: TaskComment[]) =>
  `${Strings.screens.TaskManagement.detailTask.titleComment} (${comments.length})`;

/** Looks like the field it leads to. */
export const CommentBar = ({ onPress }: { onPress: () => void }) => {
  // One text serves as the visible hint and as the label of the button. There is no input here, so
  // nothing can be typed before `onPress` has led on.
  const { placeComment } = Strings.screens.TaskManagement.detailTask;
  return (
    <View style={styles.bar}>
      <TouchableOpacity style={styles.field} onPress={onPress} role="button" aria-label={placeComment}>
        <Text style={AppTexts.note}>{placeComment}</Text>
      </TouchableOpacity>
    </View>
  );
};

/**
 * Shared by pictures and documents, so that both kinds line up in one strip.
 */
const tile = { borderRadius: scaleSize(4), height: scaleSize(80), width: scaleSize(80) };

const styles = StyleSheet.create({
  picture: { ...tile, backgroundColor: AppColors.grey1 },
  document: {
    ...tile,
    alignItems: 'center',
    borderColor: AppColors.lightGrey,
    borderWidth: 1,
    gap: scaleSize(4),
    justifyContent: 'center',
    padding: scaleSize(4),
  },
  fileName: { ...font(10), textAlign: 'center' },
  row: { flexDirection: 'row', gap: scaleSize(14), paddingVertical: scaleSize(10) },
  avatar: {
    borderColor: AppColors.lightGray,
    borderRadius: scaleSize(20),
    borderWidth: 1,
    height: scaleSize(40),
    width: scaleSize(40),
  },
  content: { flex: 1, gap: scaleSize(8) },
  files: { gap: scaleSize(10) },
  foot: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  empty: { ...AppTexts.note, padding: scaleSize(20), textAlign: 'center' },
  bar: {
    backgroundColor: AppColors.white,
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: 1,
    padding: scaleSize(8),
  },
  field: {
    backgroundColor: AppColors.grey1,
    borderRadius: scaleSize(22),
    justifyContent: 'center',
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(16),
  },
});
