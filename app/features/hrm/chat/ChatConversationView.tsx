import { useCallback } from 'react';
import { ActivityIndicator, type ListRenderItem, StyleSheet, Text, View } from 'react-native';

import { AppFlatList } from '@/components/lists/AppFlatList';
import { Strings } from '@/i18n';
import { AboveKeyboard } from '@/platform/keyboard';
import { useAppSelector, useUser } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import type { HrmChatMessage } from '../types';
import { ChatComposer } from './ChatComposer';
import { MessageImage } from './MessageImage';
import { MessageItem } from './MessageItem';
import { MessageText } from './MessageText';
import { type ChatMessageGroup, groupsOf } from './rules';
import { useConversation } from './useConversation';

interface Props {
  room: number;
  showSelectMessage: boolean;
  listMessageSelect: HrmChatMessage[];
  onPressMessage: (message: HrmChatMessage) => void;
  onPressAvatar: (maNS: string) => void;
}

/** The messages of a room, the newest at the foot, and the field to write the next one. */
export function ChatConversationView({
  room,
  showSelectMessage,
  listMessageSelect,
  onPressMessage,
  onPressAvatar,
}: Props) {
  const { maNS } = useUser();
  const { messages, state, read, readOlder } = useConversation(room);
  const renderItem = useCallback<ListRenderItem<ChatMessageGroup>>(
    ({ item }) => (
      <MessageItem
        {...item}
        {...{ showSelectMessage, listMessageSelect, onPressMessage }}
        onPressAvatar={() => onPressAvatar(item.nguoiGui)}
      />
    ),
    [showSelectMessage, listMessageSelect, onPressMessage, onPressAvatar],
  );
  return (
    <AboveKeyboard>
      <AppFlatList
        data={groupsOf(messages, maNS)}
        renderItem={renderItem}
        keyExtractor={({ listMessage }) => String(listMessage.at(-1)!.id)}
        listHeader={<Outgoing room={room} />}
        onLoadMore={readOlder}
        footerHeight={scaleSize(12)}
        emptyText={state === 'loaded' ? 'Hãy gửi tin nhắn đầu tiên' : ''}
        flatListProps={{
          inverted: true,
          // Who reads further up stays there when a message arrives.
          maintainVisibleContentPosition: { minIndexForVisible: 0, autoscrollToTopThreshold: 60 },
        }}
      />
      {!messages.length && state === 'loading' && (
        <ActivityIndicator
          color={AppColors.secondary2}
          size="large"
          style={[StyleSheet.absoluteFill, styles.middle]}
        />
      )}
      {!messages.length && state === 'failed' && (
        <View style={[StyleSheet.absoluteFill, styles.middle]}>
          <Text style={AppTexts.note} onPress={read} role="button">
            {Strings.common.notLoaded}
          </Text>
        </View>
      )}
      <ChatComposer room={room} />
    </AboveKeyboard>
  );
}

/** What is still on its way shows where it will stand. */
function Outgoing({ room }: { room: number }) {
  const sending = useAppSelector(state => state.HrmReducer.chatSending);
  return (
    <View style={styles.outgoing}>
      {sending.map(
        ({ idNhom, noiDung, file }, place) =>
          idNhom === room && (
            <View key={place} style={styles.faint} aria-label="Đang gửi">
              {file ? (
                <MessageImage uri={file.uri} isCurrentAccount />
              ) : (
                <MessageText noiDung={noiDung} isCurrentAccount />
              )}
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  outgoing: { gap: scaleSize(4), padding: scaleSize(10), paddingTop: scaleSize(4) },
  faint: { opacity: 0.5 },
});
