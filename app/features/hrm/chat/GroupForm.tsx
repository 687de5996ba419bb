import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { Icon } from '@/components/icons/Icon';
import { PlainInput } from '@/components/inputs/PlainInput';
import { iphoneDefaults } from '@/components/inputs/typing';
import { SelectablePersonRow } from '@/components/people/SelectablePersonRow';
import { replace } from '@/navigation/NavigationService';
import { pickAvatar } from '@/platform/filePicker';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize, unframed } from '@/theme';

import { toggleGroupMember } from '../people/groupMembers';
import { updateHrmState } from '../slice';
import type { Contact } from '../types';
import { onCreateGroupChat } from './requests';

interface Group {
  roomName: string;
  /** Where the chosen picture lies on the phone. */
  picture?: string;
  members: readonly Contact[];
}

/** Picture and name of a new group and who is in it so far. Once it is there, its conversation opens. */
export function GroupForm() {
  const navigation = useNavigation();
  const leave = useCloseScreen();
  const chosen = useAppSelector(state => state.HrmReducer.listUserToCreateGroup);
  const { value, change, submit, sending, unconfirmed } = useForm<Group>(
    { roomName: '', members: [] },
    {
      about: 'new',
      validate: ({ roomName, members }) =>
        !roomName.trim() ? 'Chưa đặt tên nhóm' : !members.length ? 'Chưa chọn thành viên' : undefined,
      send: ({ roomName, picture, members }) => {
        const nameRoom = roomName.trim();
        const file = picture ? { uri: picture, name: 'profile.jpg', type: 'image/jpeg' } : undefined;
        const codes = members.map(({ maNS }) => maNS).join(',');
        return onCreateGroupChat({ members: codes, roomName: nameRoom, file }, group => {
          if (group.length && navigation.isFocused())
            replace('HrmChatDetail', { nameRoom, roomID: group[0].idGroup, countMember: group.length });
          else leave();
        });
      },
    },
  );
  // The list below keeps its selection in the slice: starts it with the members in the form.
  const begin = useEffectEvent(() => dispatch(updateHrmState({ listUserToCreateGroup: [...value.members] })));
  const isNew = !unconfirmed;
  useEffect(() => void begin(), [isNew]);
  useEffect(() => change({ members: chosen }), [change, chosen]);
  const choosePicture = async () => {
    const picked = await pickAvatar();
    if (picked) change({ picture: picked.path });
  };
  return (
    <View style={styles.form}>
      <View style={styles.line}>
        <TouchableOpacity
          style={styles.picture}
          onPress={() => void choosePicture()}
          role="button"
          aria-label="Chọn ảnh nhóm"
        >
          {value.picture ? (
            <Image source={{ uri: value.picture }} style={StyleSheet.absoluteFill} aria-hidden />
          ) : (
            <Icon name="camera" size={scaleSize(22)} color={AppColors.deepGrey} />
          )}
        </TouchableOpacity>
        <PlainInput
          {...iphoneDefaults}
          style={styles.name}
          value={value.roomName}
          onChangeText={roomName => change({ roomName })}
          placeholder="Đặt tên nhóm"
          placeholderTextColor={AppColors.greyMVA}
          aria-label="Tên nhóm"
          maxLength={100}
        />
        <TouchableOpacity
          style={styles.create}
          onPress={() => submit()}
          disabled={sending}
          role="button"
          aria-label="Tạo nhóm"
          aria-busy={sending}
        >
          {sending ? (
            <ActivityIndicator color={AppColors.white} />
          ) : (
            <Icon name="checkmark" size={scaleSize(26)} color={AppColors.white} />
          )}
        </TouchableOpacity>
      </View>
      <ScrollView
        horizontal
        style={styles.strip}
        contentContainerStyle={styles.members}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {/* Keeps the rows in place when the first one is chosen. */}
        {!chosen.length && <Text style={AppTexts.note}>Chọn người vào nhóm</Text>}
        {chosen.map(member => (
          <SelectablePersonRow key={member.maNS} data={member} onSelectedItem={toggleGroupMember} />
        ))}
      </ScrollView>
    </View>
  );
}

const CIRCLE = scaleSize(48);
const circle = {
  alignItems: 'center',
  borderRadius: CIRCLE / 2,
  height: CIRCLE,
  justifyContent: 'center',
  overflow: 'hidden',
  width: CIRCLE,
} as const;

const styles = StyleSheet.create({
  form: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    paddingHorizontal: scaleSize(15),
    paddingTop: scaleSize(10),
  },
  line: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(10) },
  picture: { ...circle, backgroundColor: AppColors.grey1 },
  name: {
    ...AppTexts.body,
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    flex: 1,
    height: scaleSize(44),
    minWidth: 0,
    ...unframed,
    paddingVertical: 0,
  },
  create: { ...circle, backgroundColor: AppColors.secondary2 },
  strip: { flexGrow: 0, flexShrink: 0 },
  members: { alignItems: 'center', minHeight: scaleSize(72) },
});
