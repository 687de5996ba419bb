import { useEffect } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { AddButton } from '@/components/buttons/headerButtons';
import { useLoad } from '@/components/hooks/useLoad';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { EnvConfig } from '@/config/EnvConfig';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';

import { canAdminChat } from '../../permissions';
import { HrmSlice } from '../../slice';
import type { ChatRoomItem } from '../../types';
import { getHrm_ChatListRoom, listenToChat } from '../actions';
import { ChatRoomRow } from '../ChatRoomRow';
import { SUPPORT_ROOM } from '../types';

const renderRoom: ListRenderItem<ChatRoomItem> = ({ item }) => <ChatRoomRow data={item} />;

const createGroup = () => navigate('HrmChatCreateGroup');

const askSupport = () =>
  navigate('HrmChatDetail', {
    nameRoom: `${EnvConfig.SUPPORT_CONTACT.split(',')[0]} (Hỗ trợ)`,
    roomID: SUPPORT_ROOM,
    maNS: EnvConfig.USER_ZELTA,
  });

/** The user's conversations, and the way to new ones. */
export default function HrmChatList() {
  const rooms = useAppSelector(state => state.HrmReducer.listRoomChat);
  const read = useLoad(getHrm_ChatListRoom());
  useEffect(() => {
    dispatch(listenToChat());
  }, []);
  return (
    <FeatureScreen
      slice={HrmSlice}
      busy={read.state === 'loading' && !rooms.length}
      title={Strings.screens.Hrm.titleChatList}
      right={<AddButton label="Tạo nhóm" onPress={createGroup} />}
    >
      <AppFlatList
        data={rooms}
        renderItem={renderRoom}
        keyExtractor={({ roomID }) => String(roomID)}
        renderItemSeparator={Divider}
        dataSource={read}
        emptyText="Chưa có cuộc trò chuyện nào"
        nextStep={{ label: 'Tạo nhóm', onPress: createGroup }}
        // The last one can be scrolled clear of the button.
        footerHeight={scaleSize(90)}
      />
      {!canAdminChat() && <AppButton label="Chat với admin" style={styles.support} onPress={askSupport} />}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  support: {
    backgroundColor: AppColors.deepPink,
    borderColor: AppColors.deepPink,
    bottom: scaleSize(40),
    paddingHorizontal: scaleSize(16),
    position: 'absolute',
    right: scaleSize(10),
  },
});
