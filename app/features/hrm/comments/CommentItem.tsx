import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Icon } from '@/components/icons/Icon';
import { WholePicture } from '@/components/media/WholePicture';
import { AvatarImage } from '@/components/people/AvatarImage';
import { TimeAgo } from '@/components/texts/TimeAgo';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize, widthShare } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

import { canAdminHrm } from '../permissions';
import type { HrmComment } from '../types';

/** What the sheet does when something of a comment is pressed. */
export interface CommentHandlers {
  onClickShowMore: (id: number) => void;
  onclickReply: (comment: HrmComment) => void;
  onClickEditItem: (comment: HrmComment) => void;
  onShowImage: (uri: string) => void;
  navigateToUserInfo: (maNS: string) => void;
}

interface Props {
  comment: HrmComment;
  /** Whether all replies to it are shown. */
  isExpanded?: boolean;
  /** The one that is being deleted. */
  leaving?: number;
  on: CommentHandlers;
}

/** A comment with the replies to it, or one of these. */
export function CommentItem({ comment, isExpanded, leaving, on }: Props) {
  const { maNS } = useUser();
  const { created_user: author, updated_user, tag_user, image } = comment;
  const isReply = !!comment.idParent;
  const replies = comment.childComment;
  const picture = image?.uri && fileUrl(image.uri);
  const mayChange = canAdminHrm() || (!!maNS && [author.maNS, updated_user?.maNS].includes(maNS));
  return (
    <View style={comment.id === leaving && styles.leaving}>
      <View style={[styles.row, isReply && styles.reply]}>
        <AvatarImage user={author} isSmall={isReply} onClick={() => on.navigateToUserInfo(author.maNS)} />
        <View style={styles.bubble}>
          <Text style={styles.name}>{author.hoTen}</Text>
          {(!!comment.content || !!tag_user?.maNS) && (
            <Text style={styles.text}>
              {!!tag_user?.maNS && <Text style={styles.tag}>@{tag_user.hoTen} </Text>}
              {comment.content}
            </Text>
          )}
          {!!picture && (
            <TouchableOpacity onPress={() => on.onShowImage(picture)} role="button" aria-label="Xem ảnh">
              <WholePicture uri={picture} style={styles.picture} />
            </TouchableOpacity>
          )}
        </View>
        {mayChange && (
          <IconButton
            icon="ellipsis-horizontal"
            label="Sửa hoặc xóa bình luận"
            size={18}
            color={AppColors.greyMVA}
            onPress={() => on.onClickEditItem(comment)}
          />
        )}
      </View>
      <View style={[styles.foot, isReply && styles.replyFoot]}>
        <TouchableOpacity onPress={() => on.onclickReply(comment)} hitSlop={10} role="button">
          <Text style={styles.answer}>Trả lời</Text>
        </TouchableOpacity>
        <TimeAgo time={comment.created_time} style={styles.time} />
      </View>
      {replies.length > 1 && !isExpanded ? (
        <TouchableOpacity
          style={styles.summary}
          onPress={() => on.onClickShowMore(comment.id)}
          role="button"
          aria-label={`Xem ${replies.length} phản hồi`}
        >
          <Icon name="return-down-forward" size={scaleSize(18)} color={AppColors.deepGrey} />
          <AvatarImage user={replies[0].created_user} isSmall />
          <Text style={styles.summaryText}>
            <Text style={styles.name}>{replies[0].created_user.hoTen}</Text> đã trả lời ·{' '}
            <Text style={styles.count}>{`${replies.length}\u00a0phản\u00a0hồi`}</Text>
          </Text>
        </TouchableOpacity>
      ) : (
        replies.map(reply => <CommentItem key={reply.id} comment={reply} leaving={leaving} on={on} />)
      )}
    </View>
  );
}

const INDENT = 48;

const styles = StyleSheet.create({
  leaving: { opacity: 0.4 },
  row: { alignItems: 'flex-start', columnGap: scaleSize(8), flexDirection: 'row' },
  reply: { marginLeft: INDENT, marginTop: scaleSize(8) },
  bubble: {
    backgroundColor: AppColors.grey1,
    borderRadius: 20,
    flexShrink: 1,
    paddingHorizontal: scaleSize(14),
    paddingVertical: scaleSize(8),
  },
  name: AppTexts.strong,
  text: AppTexts.body,
  picture: { borderRadius: 8, marginVertical: scaleSize(6), width: widthShare(40) },
  tag: { color: AppColors.secondary2 },
  foot: {
    alignItems: 'center',
    columnGap: scaleSize(14),
    flexDirection: 'row',
    marginLeft: INDENT + scaleSize(14),
    marginTop: scaleSize(4),
  },
  replyFoot: { marginLeft: 2 * INDENT },
  answer: AppTexts.note,
  time: AppTexts.note,
  summary: {
    alignItems: 'center',
    columnGap: scaleSize(6),
    flexDirection: 'row',
    marginLeft: INDENT,
    minHeight: scaleSize(40),
  },
  summaryText: { ...AppTexts.body, flexShrink: 1 },
  count: { color: AppColors.deepGrey },
});
