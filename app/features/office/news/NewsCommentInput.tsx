/*
 * Offers the message bar under a news item and keeps the comment being answered together with the
 * draft. `answerComment` puts that comment into the draft from outside; the input reads it back
 * through `useDraft`, shows whose comment it is, and gives it to `newComment` when the text is
 * sent. Calling `answerComment` without a comment ends the answering and leaves the other fields
 * of the draft as they are.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { changeDraft, type Draft, useDraft } from '@/components/threads/drafts';
import { MessageBar } from '@/components/threads/MessageBar';
import { Strings } from '@/i18n';
import { useAppSelector, useUser } from '@/store/hooks';
import { rowsOf } from '@/store/recordList';
import { AppColors, font, scaleSize } from '@/theme';
import { asList, asText } from '@/utils/common';

import { addComment } from './actions';
import { canAcceptComment } from './permissions';
import { newComment } from './thread';
import type { NewsComment } from './types';

interface NewsDraft extends Draft {
  /**
   * Undefined while the text is a comment on the item itself.
   */
  answered?: NewsComment;
}

/**
 * Writing the draft, reading it and the message bar must all use this key, or they would work on
 * different drafts. Item 12 has the key `news 12`.
 */
const keyOf = (tinTucID: number) => `news ${tinTucID}`;

/** What is written under a news item from now on answers this comment, or none. */
export const answerComment = (tinTucID: number, answered?: NewsComment) =>
  changeDraft<NewsDraft>(keyOf(tinTucID), held => ({ ...held, answered }));

interface Props {
  tinTucID: number;
  /**
   * Gets the comment that was answered, so that the caller can tell a reply from a comment on the
   * item.
   */
  onSent: (answered?: NewsComment) => void;
}

/** Writes comments on a news item, and answers to them. */
export function NewsCommentInput({ tinTucID, onSent }: Props) {
  const { answered } = useDraft<NewsDraft>(keyOf(tinTucID));
  const user = useUser();
  const texts = Strings.screens.news;
  const { comments, childComments } = useAppSelector(state => state.NewsDetailsReducer);
  const { results, awaited } = rowsOf(comments, tinTucID);
  // Comments and the replies held so far, in one flat list. The bar gets the id of each, but the
  // text only of the user's own. While the comments are awaited it gets undefined, which differs
  // from a thread without comments.
  const thread = [results, ...Object.values(childComments)].flatMap(asList);
  return (
    <MessageBar
      of={keyOf(tinTucID)}
      placeholder={texts.enterMessage}
      send={(text, _, createTime) =>
        addComment(newComment(tinTucID, text, user, answered, canAcceptComment(), createTime))
      }
      onSent={() => onSent(answered)}
      thread={
        awaited
          ? undefined
          : thread.map(({ id, maNS, noiDung }) => ({ id, text: maNS === user.maNS ? noiDung : undefined }))
      }
      maxLength={250}
      noFiles
    >
      {answered && (
        <View style={styles.answered}>
          <Text style={styles.text} numberOfLines={1}>
            {texts.replying} <Text style={styles.name}>{asText(answered.hoTen)}</Text>
          </Text>
          <TouchableOpacity
            hitSlop={12}
            onPress={() => answerComment(tinTucID)}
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
