/*
 * Builds a comment from the typed text, the user and the comment being answered, if there is one,
 * and hands the message bar the action that sends it. Between attempts it remembers the last
 * comment, so that a repeat can carry the same time. The parent owns the choice of the answered
 * comment and is told when a reply is cancelled or a comment has been sent.
 */
import { useRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { MessageBar } from '@/components/threads/MessageBar';
import { Strings } from '@/i18n';
import { useUser } from '@/store/hooks';
import { AppColors, font, scaleSize } from '@/theme';
import { asText } from '@/utils/common';

import { addComment } from './actions';
import { canAcceptComment } from './permissions';
import { newComment } from './thread';
import type { NewComment, NewsComment } from './types';

interface Props {
  tinTucID: number;
  /** The comment being answered. */
  answered?: NewsComment;
  onEndReply: () => void;
  onSent: () => void;
}

/** Writes comments on a news item, and answers to them. */
export function NewsCommentInput({ tinTucID, answered, onEndReply, onSent }: Props) {
  const user = useUser();
  const texts = Strings.screens.news;
  // The last attempt not yet confirmed as sent. A ref, since nothing drawn depends on it and it
  // must outlast renders.
  const tried = useRef<NewComment>(undefined);
  /** Sent once more for want of an answer, it is the same comment, of the same time: the back end stores one. */
  const send = (text: string) => {
    const comment = newComment(tinTucID, text, user, answered, canAcceptComment());
    // "Hello" first tried at 10:00 and again at 10:02 still goes out with the time of 10:00;
    // changed to "Hello!", it gets a new one.
    if (tried.current?.noiDung === comment.noiDung) comment.createTime = tried.current.createTime;
    // Stored before the outcome is known, so that a failed attempt leaves its time behind. A
    // repeat stores the time it took over, so a third try has the first one's time too.
    tried.current = comment;
    return addComment(comment);
  };
  return (
    <MessageBar
      placeholder={texts.enterMessage}
      send={send}
      onSent={() => {
        // Without this, the same text written again later on purpose would take the old time and
        // count as the comment already stored.
        tried.current = undefined;
        onSent();
      }}
      maxLength={250}
      noFiles
    >
      {answered && (
        <View style={styles.answered}>
          <Text style={styles.text} numberOfLines={1}>
            {texts.replying} <Text style={styles.name}>{asText(answered.hoTen)}</Text>
          </Text>
          <TouchableOpacity hitSlop={12} onPress={onEndReply} role="button" aria-label="Không trả lời nữa">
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
