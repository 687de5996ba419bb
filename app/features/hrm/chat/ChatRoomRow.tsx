import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AvatarImage } from '@/components/people/AvatarImage';
import { TimeAgo } from '@/components/texts/TimeAgo';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { badgeText } from '@/utils/badgeText';

import type { ChatRoomItem } from '../types';

/** A room with its latest message; a press opens the conversation. */
export function ChatRoomRow({ data }: { data: ChatRoomItem }) {
  const { roomID, avatarUrl, countMember, countNewMsg, lastMessage, time } = data;
  const name = data.roomName.trim();
  const unread = badgeText(countNewMsg);
  return (
    <TouchableOpacity
      style={styles.row}
      onPress={() => navigate('HrmChatDetail', { nameRoom: name, roomID, countMember })}
      role="button"
      aria-label={[name, unread && `${unread} tin chưa đọc`, lastMessage].filter(Boolean).join(', ')}
    >
      <AvatarImage user={{ avatarUrl }} size={scaleSize(45)} />
      <View style={styles.texts}>
        <Text style={unread ? AppTexts.heading : styles.name} numberOfLines={1}>
          {name}
        </Text>
        <View style={styles.line}>
          <Text style={[AppTexts.note, styles.message]} numberOfLines={1}>
            {lastMessage}
          </Text>
          <View style={styles.dot} />
          <TimeAgo time={time} style={styles.time} />
        </View>
      </View>
      {unread && (
        <View style={styles.badge}>
          <Text style={styles.count}>{unread}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(12), padding: scaleSize(10) },
  texts: { flex: 1, gap: scaleSize(3) },
  name: font(16),
  line: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(6) },
  message: { flexShrink: 1 },
  time: { flexShrink: 0 },
  dot: { backgroundColor: AppColors.deepGrey, borderRadius: 1, height: 2, width: 2 },
  badge: {
    alignItems: 'center',
    backgroundColor: AppColors.red,
    borderRadius: scaleSize(11),
    height: scaleSize(22),
    justifyContent: 'center',
    minWidth: scaleSize(22),
  },
  count: AppTexts.badge,
});
