import { memo, useCallback, useEffect, useRef } from 'react';
import { type FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';

import { AppFlatList } from '@/components/lists/AppFlatList';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { AboveKeyboard } from '@/platform/keyboard';
import { useAppSelector, useUser } from '@/store/hooks';
import { scaleSize } from '@/theme';

import type { HrmChatMessage, OutgoingMessage } from '../types';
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
  const { messages, newest, older, readOlder } = useConversation(room);
  const renderItem = useCallback<ListRenderItem<ChatMessageGroup>>(
    ({ item }) => (
      <Group
        group={item}
        showSelectMessage={showSelectMessage}
        listMessageSelect={listMessageSelect}
        onPressMessage={onPressMessage}
        onPressAvatar={onPressAvatar}
      />
    ),
    [showSelectMessage, listMessageSelect, onPressMessage, onPressAvatar],
  );
  const sending = useAppSelector(held => held.HrmReducer.chatSending).filter(({ idNhom }) => idNhom === room);
  const isEmpty = !messages.length && !sending.length;
  const list = useRef<FlatList<ChatMessageGroup>>(null);
  const counted = useRef(0);
  useEffect(() => {
    // Scrolls down to a message that the user sends, but not again once it has been sent.
    if (sending.length > counted.current) list.current?.scrollToOffset({ offset: 0 });
    counted.current = sending.length;
  }, [sending.length]);
  return (
    <AboveKeyboard>
      {isEmpty && newest.state !== 'loaded' ? (
        <View style={styles.empty}>
          <LoadingOrRetry dataSource={newest} failed="Chưa tải được tin nhắn" />
        </View>
      ) : (
        <AppFlatList
          getRef={list}
          data={groupsOf(messages, maNS)}
          renderItem={renderItem}
          keyExtractor={({ listMessage }) => String(listMessage.at(-1)!.id)}
          listHeader={<Outgoing messages={sending} />}
          onLoadMore={readOlder}
          loadMore={older}
          footerHeight={scaleSize(12)}
          emptyText={isEmpty ? 'Hãy gửi tin nhắn đầu tiên' : ''}
          flatListProps={{
            inverted: true,
            // Who reads further up stays there when a message arrives.
            maintainVisibleContentPosition: { minIndexForVisible: 0, autoscrollToTopThreshold: 60 },
          }}
        />
      )}
      {!isEmpty && (
        <LoadingOrRetry
          // Shows failures only: reloading a conversation needs no loading indicator.
          dataSource={{ ...newest, state: newest.state === 'failed' ? 'failed' : 'loaded' }}
          failed="Có thể thiếu tin nhắn mới"
        />
      )}
      <ChatComposer room={room} />
    </AboveKeyboard>
  );
}

/** Every new message moves the others one place further, which is no reason to draw them again. */
const Group = memo(function Group({
  group,
  onPressAvatar,
  ...selection
}: Omit<Props, 'room'> & { group: ChatMessageGroup }) {
  return <MessageItem {...group} {...selection} onPressAvatar={() => onPressAvatar(group.nguoiGui)} />;
});

/** Messages in flight, shown faintly where they will appear. */
const Outgoing = ({ messages }: { messages: OutgoingMessage[] }) => (
  <View style={styles.outgoing}>
    {messages.map(({ noiDung, file }, index) => (
      <View key={index} style={styles.faint} aria-label="Đang gửi">
        {file ? (
          <MessageImage uri={file.uri} isCurrentAccount />
        ) : (
          <MessageText noiDung={noiDung} isCurrentAccount />
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center' },
  outgoing: { gap: scaleSize(4), padding: scaleSize(10), paddingTop: scaleSize(4) },
  faint: { opacity: 0.5 },
});
