/*
 * Draws a comment and, on demand, the replies to it. Whether the replies are unfolded is decided
 * by the parent through `isExpanded`, while loading and failure are kept here. Pressing the toggle
 * unfolds the comment first and then loads the replies if they are missing; they arrive through
 * the `replies` prop, not as a result of the call. Comment and replies are drawn by the same
 * `Bubble`, so replies have no toggle of their own and the thread stays one level deep.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AvatarImage } from '@/components/people/AvatarImage';
import { LinkifiedText } from '@/components/texts/LinkifiedText';
import { Strings } from '@/i18n';
import { dispatchAndWait } from '@/store/dispatch';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { Toggle } from '../../buttons/Toggle';
import type { CommentActions } from './actions';
import type { ThreadComment } from './types';

interface BubbleProps {
  comment: ThreadComment;
  /** Missing where nobody may write. */
  onReply?: (comment: ThreadComment) => void;
  /**
   * Gets the comment of the bubble that was pressed, which may be a reply.
   */
  onDelete: (comment: ThreadComment) => void;
  /** Whether the user may delete all comments, not only their own. */
  deletesAll: boolean;
}

interface Props extends BubbleProps {
  /** Missing until the user has wanted to see them. */
  replies?: ThreadComment[];
  readReplies: CommentActions['getChildComments'];
  isExpanded: boolean;
  onExpand: (expanded: boolean) => void;
}

/** A comment, with the replies to it below. */
export function CommentItem({ replies, readReplies, isExpanded, onExpand, ...bubble }: Props) {
  const { comment } = bubble;
  // Undefined before the first loading and after a successful one.
  const [state, setState] = useState<'loading' | 'failed'>();
  const loading = state === 'loading';
  // Being expanded isn't enough: the thread drops its replies when its first page is reloaded, and
  // a loading may fail. In both cases the toggle then shows as closed, and the next press loads
  // again instead of folding.
  const open = loading || (isExpanded && replies !== undefined);
  // Taken from the comment, as the number has to be known before the replies are loaded. With 0
  // the toggle and all below it are left out.
  const count = comment.child;
  const show = async () => {
    onExpand(true);
    // An empty list counts as loaded, so it isn't fetched again.
    if (replies) return;
    setState('loading');
    // A press during the loading folds the comment in the parent, but `loading` keeps it open here
    // until the response has come. The replies then stay hidden, though loaded.
    const loaded = await dispatchAndWait(readReplies(comment.id));
    setState(loaded ? undefined : 'failed');
  };
  // For replies, `comment` has to come after the spread `bubble`, which holds the parent comment;
  // the other way round each reply would show the parent's text. The failure note gives way as
  // soon as the replies are open, even if something else has loaded them.
  return (
    <View>
      <Bubble {...bubble} />
      {count > 0 && (
        <View style={styles.replies}>
          <Toggle
            style={styles.toggle}
            onPress={() => (open ? onExpand(false) : void show())}
            role="button"
            aria-expanded={open}
          >
            <Text style={styles.toggleText}>{`${open ? 'Hide' : 'Show'} ${count} comments`}</Text>
          </Toggle>
          {open && replies?.map(reply => <Bubble {...bubble} key={reply.id} comment={reply} />)}
          {loading && <ActivityIndicator color={AppColors.secondary} style={styles.loading} />}
          {state === 'failed' && !open && <Text style={styles.note}>{Strings.common.notLoaded}</Text>}
        </View>
      )}
    </View>
  );
}

/**
 * A comment that waits for approval shows a note where the reply button would be, so it can't be
 * answered from here. Deleting doesn't depend on approval.
 */
function Bubble({ comment, onReply, onDelete, deletesAll }: BubbleProps) {
  const { maNS } = useUser();
  // `newComment` writes "" for a writer without `maNS`. Without the first check, a user whose own
  // is empty would be offered to delete such comments.
  const isOwn = !!maNS && comment.maNS === maNS;
  return (
    <View style={styles.row}>
      <AvatarImage user={comment} size={scaleSize(32)} />
      <View style={styles.bubble}>
        <View style={styles.line}>
          <Text style={[styles.name, comment.isAdmin && styles.admin]}>
            {comment.hoTen}
            {comment.isAdmin && ' · Quản trị'}
          </Text>
          {(isOwn || deletesAll) && (
            <TouchableOpacity
              hitSlop={12}
              onPress={() => onDelete(comment)}
              role="button"
              aria-label="Xóa bình luận"
            >
              <Icon name="trash-outline" size={scaleSize(16)} color={AppColors.red} />
            </TouchableOpacity>
          )}
        </View>
        <LinkifiedText style={styles.text}>{comment.noiDung}</LinkifiedText>
        <View style={[styles.line, styles.foot]}>
          <Text style={styles.note}>{formatDate(comment.createTime, 'DD/MM/YYYY HH:mm')}</Text>
          {!comment.duyet ? (
            <Text style={styles.waiting}>Đang chờ duyệt</Text>
          ) : (
            onReply && (
              <TouchableOpacity
                style={styles.reply}
                hitSlop={12}
                onPress={() => onReply(comment)}
                role="button"
              >
                <Icon name="arrow-undo-outline" size={scaleSize(16)} color={AppColors.black} />
                <Text style={styles.replyText}>Reply</Text>
              </TouchableOpacity>
            )
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The replies are indented by 40, a little more than the avatar of 32 and the gap of 5, so they
 * start just right of the parent's bubble.
 */
const styles = StyleSheet.create({
  row: { columnGap: scaleSize(5), flexDirection: 'row', marginBottom: scaleSize(10) },
  bubble: {
    backgroundColor: AppColors.disable,
    borderRadius: scaleSize(5),
    flex: 1,
    padding: scaleSize(10),
  },
  line: {
    alignItems: 'center',
    columnGap: scaleSize(10),
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  name: { ...font(15, 'bold', AppColors.secondary), flexShrink: 1 },
  admin: { color: AppColors.green },
  text: AppTexts.body,
  foot: { marginTop: scaleSize(10) },
  note: AppTexts.caption,
  waiting: font(12, 'regular', AppColors.red),
  reply: { alignItems: 'center', columnGap: scaleSize(5), flexDirection: 'row' },
  replyText: AppTexts.body,
  replies: { marginLeft: scaleSize(40) },
  toggle: { justifyContent: 'center', minHeight: scaleSize(36) },
  toggleText: AppTexts.link,
  loading: { alignSelf: 'flex-start', marginBottom: scaleSize(10) },
});
