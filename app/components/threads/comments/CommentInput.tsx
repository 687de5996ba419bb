/*
 * Connects the general message bar to the comments of one record. The comment being answered is
 * kept in the draft, next to the text, so `answerComment` can set it from outside, as the reply
 * buttons in the list do. When the user sends, `newComment` turns text and answered comment into
 * the data for `add`. The thread is handed to the bar in the form in which a lost message can be
 * searched for.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { useUser } from '@/store/hooks';
import { rowsForRecord } from '@/store/recordList';
import { AppColors, font, scaleSize } from '@/theme';
import { asList, asText } from '@/utils/common';

import { changeDraft, type Draft, useDraft } from '../drafts';
import { MessageBar } from '../MessageBar';
import type { CommentActions } from './actions';
import { hasUnread, newComment, saidBy } from './thread';
import type { CommentThread, ThreadComment } from './types';

/**
 * Without `answered` the text becomes a comment on the record itself.
 */
interface CommentDraft extends Draft {
  answered?: ThreadComment;
}

/** Makes the draft a reply to this comment, or a comment of its own. */
export const answerComment = (draft: string, answered?: ThreadComment) =>
  changeDraft<CommentDraft>(draft, held => ({ ...held, answered }));

interface Props {
  /** ID of the record. */
  id: number;
  /** Key of the draft. */
  draft: string;
  thread: CommentThread;
  add: CommentActions['addComment'];
  /**
   * Whether a new comment counts as approved right away; answers do in either case.
   */
  accepted: boolean;
  /**
   * Gets the comment that was answered, so that the list can show the new one in its place.
   */
  onSent: (answered?: ThreadComment) => void;
}

/** Writes comments on a record, and answers to them. */
export function CommentInput({ id, draft, thread, add, accepted, onSent }: Props) {
  const { answered } = useDraft<CommentDraft>(draft);
  const user = useUser();
  const { results, awaited } = rowsForRecord(thread.comments, id);
  // An incomplete thread must not pass for a known one, or a saved answer could seem to be
  // missing. For example, if the answered comment has 3 replies and none are loaded, the bar gets
  // no thread until they arrive.
  const isKnown = !awaited && !(answered && hasUnread(answered, thread.childComments));
  // Comments and loaded replies go into one list, as the user's message may have ended up among
  // either.
  const said = [results, ...Object.values(thread.childComments)].flatMap(asList);
  return (
    <MessageBar
      of={draft}
      placeholder="Viết bình luận"
      send={(text, { lost }) => add(id, newComment(text, user, answered, accepted), lost)}
      onSent={() => onSent(answered)}
      thread={isKnown ? said.map(saidBy(user.maNS)) : undefined}
      maxLength={250}
      noFiles
    >
      {answered && (
        <View style={styles.answered}>
          <Text style={styles.text} numberOfLines={1}>
            Đang trả lời <Text style={styles.name}>{asText(answered.hoTen)}</Text>
          </Text>
          <TouchableOpacity
            hitSlop={12}
            onPress={() => answerComment(draft)}
            role="button"
            aria-label="Không trả lời nữa"
          >
            <Icon name="close" size={scaleSize(20)} color={AppColors.red} />
          </TouchableOpacity>
        </View>
      )}
    </MessageBar>
  );
}

const styles = StyleSheet.create({
  answered: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(6),
  },
  text: { ...font(15, 'regular', AppColors.black), flexShrink: 1 },
  name: font(15, 'bold', AppColors.secondary2),
});
