import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useFetch } from '@/components/hooks/useFetch';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { useSelection } from '@/components/lists/useSelection';
import { AppHeader } from '@/components/screens/AppHeader';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { BAR_LETTERS } from '@/components/screens/HeaderBar';
import { canTongHopYKienNguoiLaoDong } from '@/features/engagement/opinions/permissions';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { useOpenByCode } from '../../people/useOpenByCode';
import { HrmSlice } from '../../slice';
import type { HrmChatMessage } from '../../types';
import { ChatConversationView } from '../ChatConversationView';
import { ChatMembersSheet } from '../ChatMembersSheet';
import { onCheckGroupChat_One_To_One } from '../requests';
import { roomWith } from '../roomWith';
import { readMembers } from '../useConversation';

/** A thumb needs more than the small line; the title above it does nothing itself. */
const COUNT_SLOP = { top: 20, bottom: 8, left: 40, right: 40 };

/** Includes the opinion that a message was summarised into, so that the message is deselected once it has one. */
const idOf = ({ id, id_Support_CongDoan: opinion }: HrmChatMessage) => `${id} ${opinion ?? ''}`;

/** The room the screen was opened for. If only the partner is known, their room is looked up, or created. */
function useRoom() {
  const { nameRoom: name = '', roomID, maNS } = useParams<'HrmChatDetail'>();
  const known = Number(roomID) > 0 ? Number(roomID) : maNS && roomWith.of(maNS);
  const found = useFetch(known || !maNS ? undefined : onCheckGroupChat_One_To_One({ maNS, name }), {
    reloads: false,
  });
  return { room: Number(known || found.data) || undefined, found, awaited: !!maNS };
}

/** The conversation of one room. */
export default function HrmChatDetail() {
  const { nameRoom, countMember } = useParams<'HrmChatDetail'>();
  const { room, found, awaited } = useRoom();
  const navigation = useNavigation();
  const openByCode = useOpenByCode();
  const openPerson = useCallback((maNS: string) => openByCode(maNS, { ownAsMine: true }), [openByCode]);

  const members = useAppSelector(state => state.HrmReducer.listMemberChat);
  const [showsMembers, setShowsMembers] = useState(false);
  const openMembers = () => {
    setShowsMembers(true);
    if (room && !members.length) readMembers(room);
  };

  const messages = useAppSelector(state => state.HrmReducer.stateChat.messages);
  const { chosen, toggle, clear, untick } = useSelection(messages, idOf);
  // A tapped notification can show another room on this screen.
  const [choosingIn, setChoosingIn] = useState<number>();
  const showSelectMessage = !!room && choosingIn === room;
  const turnSelection = () => {
    clear();
    setChoosingIn(showSelectMessage ? undefined : room);
  };

  return (
    <FeatureScreen
      slice={HrmSlice}
      about={nameRoom}
      busy={!room && awaited && found.state === 'loading'}
      header={
        <AppHeader
          title={nameRoom}
          navigation={navigation}
          smallTitle={
            <TouchableOpacity onPress={openMembers} hitSlop={COUNT_SLOP} role="button">
              <Text
                style={styles.count}
                {...BAR_LETTERS}
              >{`${countMember ?? (members.length || 2)} thành viên`}</Text>
            </TouchableOpacity>
          }
          navRight={
            canTongHopYKienNguoiLaoDong() && (
              <HeaderMenu
                entries={[{ text: showSelectMessage ? 'Bỏ chọn' : 'Chọn tin nhắn', onPress: turnSelection }]}
              />
            )
          }
        />
      }
    >
      {showSelectMessage && <Text style={styles.hint}>Chạm vào tin nhắn để chọn</Text>}
      {room ? (
        <ChatConversationView
          key={room}
          room={room}
          showSelectMessage={showSelectMessage}
          listMessageSelect={chosen}
          onPressMessage={toggle}
          onPressAvatar={openPerson}
        />
      ) : (
        <FetchedScroll dataSource={awaited ? found : { ...found, state: 'loaded' }}>
          {() => null}
        </FetchedScroll>
      )}
      {showSelectMessage && chosen.length > 0 && (
        <AppButton
          label={`Tổng hợp (${chosen.length})`}
          style={styles.summarise}
          textStyle={styles.summariseText}
          onPress={() =>
            navigate('SupportCD_Create', {
              messages: [...chosen].reverse(),
              // Older messages aren't reloaded: they would stay selected and get into the next opinion, too.
              onSaved: () => untick(chosen),
            })
          }
        />
      )}
      <ChatMembersSheet
        visible={showsMembers}
        members={members}
        onClose={() => setShowsMembers(false)}
        onClickItem={({ maNS }) => {
          setShowsMembers(false);
          openPerson(maNS);
        }}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  count: { ...AppTexts.badge, lineHeight: 16 },
  hint: {
    ...AppTexts.small,
    backgroundColor: AppColors.lightBlue1,
    paddingVertical: scaleSize(6),
    textAlign: 'center',
  },
  summarise: {
    backgroundColor: AppColors.deepPink,
    borderColor: AppColors.deepPink,
    bottom: scaleSize(60),
    minHeight: scaleSize(35),
    position: 'absolute',
    right: scaleSize(10),
    width: scaleSize(130),
  },
  summariseText: AppTexts.onColour,
});
