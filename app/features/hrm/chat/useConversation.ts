import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useRead } from '@/components/hooks/useRead';
import { AppStore } from '@/store/AppStore';
import { dispatch, perform, useAppSelector } from '@/store/hooks';

import { updateHrmState } from '../slice';
import type { ChatState } from '../types';
import { getHrm_ChatDetail, listenToChat, onGet_members_in_group, onHrm_ReadChatDetail } from './actions';

const emptyChat: ChatState = { messages: [], userId: null, room: 0, next: true };

/** From now on this room's messages go into the conversation. Those of another one are never shown in it. */
function enter(room: number) {
  const { stateChat } = AppStore.getState().HrmReducer;
  const isHeld = stateChat.room === room;
  dispatch(
    updateHrmState({
      currentRoomChat: room,
      ...(!isHeld && { stateChat: { ...emptyChat, room }, listMemberChat: [] }),
    }),
  );
}

function leave(room: number) {
  if (AppStore.getState().HrmReducer.currentRoomChat === room)
    dispatch(updateHrmState({ currentRoomChat: 0 }));
}

export const readMembers = (room: number) =>
  dispatch(
    onGet_members_in_group({ idNhom: room }, members => {
      if (AppStore.getState().HrmReducer.stateChat.room === room)
        dispatch(updateHrmState({ listMemberChat: [...members] }));
    }),
  );

/** The messages of a room, which count as read while its conversation is in front. */
export function useConversation(room: number) {
  const focused = useIsFocused();
  const held = useAppSelector(state => state.HrmReducer.stateChat);
  const { messages, next } = held.room === room ? held : emptyChat;
  useEffect(() => {
    if (!focused) return;
    enter(room);
    dispatch(listenToChat());
    dispatch(onHrm_ReadChatDetail({ idNhom: room }));
    readMembers(room);
    return () => leave(room);
  }, [focused, room]);
  // After the room was entered, which says whose messages are awaited.
  const { read, state } = useRead(getHrm_ChatDetail({ idNhom: room }));
  // A message that shows tells that the network is back.
  const newest = messages[0]?.id;
  const tryAgain = useEffectEvent(() => state === 'failed' && read());
  useEffect(() => void tryAgain(), [newest]);
  const [wasHeld] = useState(held.room === room);
  const [readsOlder, setReadsOlder] = useState(false);
  /** One page at a time: another asking would end the one on its way. */
  const readOlder = async () => {
    if (!next || readsOlder || !messages.length) return;
    setReadsOlder(true);
    await perform(getHrm_ChatDetail({ idNhom: room, beforeId: messages.at(-1)!.id }));
    setReadsOlder(false);
  };
  return {
    messages,
    state,
    read: () => read(),
    readOlder: () => void readOlder(),
    /** Also while there are but those sent and heard of before the first page has come. */
    awaitsOlder: readsOlder || (state === 'loading' && !wasHeld),
  };
}
