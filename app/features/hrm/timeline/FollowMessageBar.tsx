/*
 * Puts a follow button and, where `canViewChat` allows it, a message button under a person. The
 * bar needs no room to start a conversation: it opens the chat screen with `UNKNOWN_ROOM` and the
 * person's code, and gives the full name as the room's name. It holds no state of its own.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { UNKNOWN_ROOM } from '../chat/types';
import { FollowButton } from '../people/FollowButton';
import { canViewChat } from '../permissions';
import type { NhanSuItem } from '../types';

/** Follows a person, or writes to them. */
export const FollowMessageBar = ({ user: { maNS, hoDem, ten } }: { user: NhanSuItem }) => (
  <View style={styles.bar}>
    <FollowButton maNS={maNS} wide />
    {canViewChat() && (
      <TouchableOpacity
        style={styles.message}
        onPress={() =>
          navigate('HrmChatDetail', { nameRoom: phrase`${hoDem} ${ten}`, roomID: UNKNOWN_ROOM, maNS })
        }
        role="button"
      >
        <Icon name="chatbubble-ellipses" size={scaleSize(18)} color={AppColors.white} />
        <Text style={styles.label}>Nhắn tin</Text>
      </TouchableOpacity>
    )}
  </View>
);

/**
 * `paddingBottom` wins over `padding`, so the bar has its space of 15 on the other three sides
 * only.
 */
const styles = StyleSheet.create({
  bar: { columnGap: scaleSize(10), flexDirection: 'row', padding: scaleSize(15), paddingBottom: 0 },
  message: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    borderRadius: scaleSize(5),
    columnGap: scaleSize(8),
    flexDirection: 'row',
    paddingHorizontal: scaleSize(16),
  },
  label: AppTexts.onColour,
});
