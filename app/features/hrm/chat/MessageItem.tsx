import { StyleSheet, Text, View } from 'react-native';

import { AvatarImage } from '@/components/people/AvatarImage';
import { AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';

import type { HrmChatMessage } from '../types';
import { MessageImage } from './MessageImage';
import { MessageText } from './MessageText';
import type { ChatMessageGroup } from './rules';

interface Props extends ChatMessageGroup {
  showSelectMessage: boolean;
  listMessageSelect: HrmChatMessage[];
  onPressAvatar: () => void;
  onPressMessage: (message: HrmChatMessage) => void;
}

/** What one person said in a row, with the time where the conversation began anew. */
export function MessageItem({
  nguoiGui,
  hoTen,
  avatarUrl,
  isCurrentAccount,
  createdAt,
  showSystemMessage,
  listMessage,
  showSelectMessage,
  listMessageSelect,
  onPressAvatar,
  onPressMessage,
}: Props) {
  return (
    <View style={styles.group}>
      {showSystemMessage && <Text style={styles.time}>{formatDate(createdAt, 'HH:mm, DD/MM/YYYY')}</Text>}
      <View style={styles.line}>
        {!isCurrentAccount && (
          <AvatarImage
            user={{ hoTen: hoTen || nguoiGui, avatarUrl }}
            size={scaleSize(30)}
            onClick={onPressAvatar}
          />
        )}
        <View style={styles.messages}>
          {!isCurrentAccount && <Text style={styles.name}>{hoTen}</Text>}
          {[...listMessage].reverse().map((message, index) => (
            <View key={message.id ?? index} style={styles.message}>
              {!!message.file_link && (
                <MessageImage uri={fileUrl(message.file_link)} isCurrentAccount={isCurrentAccount} />
              )}
              {!!message.noiDung && (
                <MessageText
                  {...message}
                  isCurrentAccount={isCurrentAccount}
                  showSelectMessage={showSelectMessage}
                  selected={listMessageSelect.some(({ id }) => id === message.id)}
                  onPressMessage={() => onPressMessage(message)}
                />
              )}
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: scaleSize(8), paddingHorizontal: scaleSize(10) },
  time: { ...AppTexts.note, marginTop: scaleSize(8), textAlign: 'center' },
  line: { flexDirection: 'row', gap: scaleSize(8) },
  messages: { flex: 1, gap: scaleSize(4) },
  name: AppTexts.caption,
  message: { gap: scaleSize(4) },
});
