import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Icon } from '@/components/icons/Icon';
import { ImageGrid } from '@/components/media/ImageGrid';
import { AvatarImage } from '@/components/people/AvatarImage';
import { ReactionSummary } from '@/components/reactions/ReactionSummary';
import { ReadMoreText } from '@/components/texts/ReadMoreText';
import { TimeAgo } from '@/components/texts/TimeAgo';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';

import { PostReaction } from '../reactions/PostReaction';
import type { HrmPost } from '../types';
import { IDEA } from './rules';

/** What its list does when something of a post is pressed. */
export interface PostHandlers {
  onClickAvatar: (post: HrmPost) => void;
  onClickItem: (post: HrmPost) => void;
  onShowModalComment: (post: HrmPost) => void;
  onShowModalReaction: (post: HrmPost) => void;
  showModalAction: (post: HrmPost) => void;
}

interface Props {
  item: HrmPost;
  /** Whether the signed-in user can do something about it. */
  canEdit: boolean;
  on: PostHandlers;
}

/** One post of a feed, timeline or page. */
export const PostItem = memo(function PostItem({ item, canEdit, on }: Props) {
  const { files, text, countMessage: comments, countReaction: reactions } = item;
  return (
    <View style={styles.post}>
      <View style={styles.head}>
        <AvatarImage user={item} onClick={() => on.onClickAvatar(item)} />
        <View style={styles.author}>
          <Text style={AppTexts.strong} numberOfLines={2} onPress={() => on.onClickAvatar(item)} role="link">
            {item.hoTen}
          </Text>
          <View style={styles.line}>
            {!!item.tenChucVu_HienThi && (
              <Text style={[AppTexts.note, styles.title]} numberOfLines={2}>
                {item.tenChucVu_HienThi} ·
              </Text>
            )}
            <TimeAgo time={item.created_time} />
            {item.typePost === IDEA && <Icon name="bulb" size={scaleSize(15)} color={AppColors.mangoTango} />}
          </View>
        </View>
        {canEdit && (
          <IconButton
            icon="ellipsis-horizontal"
            label="Hành động"
            color={AppColors.deepGrey}
            onPress={() => on.showModalAction(item)}
          />
        )}
      </View>
      {!!text.trim() && (
        <ReadMoreText longText={text} styleView={styles.text} onPress={() => on.onClickItem(item)} />
      )}
      {files.length > 0 && (
        <View style={styles.files}>
          <ImageGrid source={files} onPressImage={() => on.onClickItem(item)} />
        </View>
      )}
      {reactions === 0 && comments === 0 ? (
        <View style={styles.gap} />
      ) : (
        <View style={styles.counts}>
          <View style={styles.fill}>
            {reactions !== 0 && (
              <ReactionSummary
                lastEmojiSelected={item.listReaction}
                countReaction={reactions}
                onShowModalReaction={() => on.onShowModalReaction(item)}
              />
            )}
          </View>
          {comments > 0 && (
            <Text style={styles.comments} onPress={() => on.onShowModalComment(item)} role="button">
              {comments} bình luận
            </Text>
          )}
        </View>
      )}
      <View style={styles.buttons}>
        <PostReaction post={item} />
        <TouchableOpacity
          style={styles.button}
          onPress={() => on.onShowModalComment(item)}
          role="button"
          aria-label="Bình luận"
        >
          <Icon name="chatbubble-outline" size={scaleSize(19)} color={AppColors.deepGrey} />
          <Text style={styles.buttonText}>Bình luận</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
});

const EDGE = scaleSize(12);

const styles = StyleSheet.create({
  post: { backgroundColor: AppColors.white, paddingTop: EDGE },
  head: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row', paddingHorizontal: EDGE },
  author: { flex: 1 },
  line: { alignItems: 'center', columnGap: scaleSize(4), flexDirection: 'row' },
  title: { flexShrink: 1 },
  text: { paddingHorizontal: EDGE, paddingTop: scaleSize(8) },
  files: { marginTop: scaleSize(10) },
  fill: { flex: 1 },
  gap: { height: EDGE },
  counts: {
    alignItems: 'center',
    flexDirection: 'row',
    minHeight: scaleSize(40),
    paddingHorizontal: EDGE,
  },
  // As high as the row: a line of text alone is too low for a thumb.
  comments: { ...AppTexts.note, paddingLeft: EDGE, paddingVertical: scaleSize(10) },
  buttons: {
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    marginHorizontal: EDGE,
  },
  button: {
    alignItems: 'center',
    columnGap: scaleSize(6),
    flex: 1,
    flexDirection: 'row',
    height: scaleSize(44),
    justifyContent: 'center',
  },
  buttonText: font(14, 'medium', AppColors.deepGrey),
});
