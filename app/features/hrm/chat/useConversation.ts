import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useReloadListener } from '@/components/hooks/useReloadListener';
import { AppStore } from '@/store/AppStore';
import { dispatch, dispatchAndWait } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { updateHrmState } from '../slice';
import type { ChatState } from '../types';
import { getHrm_ChatDetail, listenToChat } from './actions';
import { onGet_members_in_group } from './requests';

const emptyChat: ChatState = { messages: [], userId: null, room: 0, next: true, newest: 'loading' };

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
        dispatch(updateHrmState({ listMemberChat: members }));
    }),
  );

/** The messages of a room while its conversation is in front. */
export function useConversation(room: number) {
  const focused = useIsFocused();
  const ask = useLoadOnDemand(focused);
  const held = useAppSelector(state => state.HrmReducer.stateChat);
  const { messages, next, newest } = held.room === room ? held : emptyChat;
  useEffect(() => {
    if (!focused) return;
    enter(room);
    dispatch(listenToChat());
    void ask(getHrm_ChatDetail({ idNhom: room }));
    readMembers(room);
    return () => leave(room);
  }, [focused, room, ask]);
  const newestPage = getHrm_ChatDetail({ idNhom: room });
  const reload = () => void ask(newestPage);
  useReloadListener(({ inBackground }) => void ask({ ...newestPage, inBackground }), focused);
  const [wasHeld] = useState(held.room === room);
  const [older, setOlder] = useState<'loading' | 'failed'>();
  /** One page at a time: another asking would end the one on its way. */
  const readOlder = async () => {
    if (!next || older === 'loading' || !messages.length) return;
    setOlder('loading');
    const well = await dispatchAndWait(getHrm_ChatDetail({ idNhom: room, beforeId: messages.at(-1)!.id }));
    setOlder(well ? undefined : 'failed');
  };
  const isNew = newest === 'loading' && !wasHeld;
  return {
    messages,
    newest: { state: newest, reload },
    readOlder: () => void readOlder(),
    /** Also set until the first page has loaded, while there are only messages that were just sent or received. */
    older: older === 'failed' ? older : older === 'loading' || isNew,
  };
}
