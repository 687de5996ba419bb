import { Image, ScrollView, StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { SelectablePersonRow } from '@/components/people/SelectablePersonRow';
import { pickAvatar } from '@/platform/filePicker';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import type { NhanSuItem } from '../types';

export interface GroupForm {
  roomName: string;
  /** Where the chosen picture lies on the phone. */
  picture?: string;
}

interface Props {
  value: GroupForm;
  change: (changed: Partial<GroupForm>) => void;
  members: NhanSuItem[];
  onRemove: (member: NhanSuItem) => void;
}

/** Picture and name of a new group, and who is in it so far. */
export const GroupHead = ({ value: { roomName, picture }, change, members, onRemove }: Props) => (
  <View style={styles.head}>
    <View style={styles.line}>
      <TouchableOpacity
        style={styles.picture}
        onPress={async () => {
          const picked = await pickAvatar();
          if (picked) change({ picture: picked.path });
        }}
        role="button"
        aria-label="Chọn ảnh nhóm"
      >
        {picture ? (
          <Image source={{ uri: picture }} style={StyleSheet.absoluteFill} aria-hidden />
        ) : (
          <Icon name="camera" size={scaleSize(22)} color={AppColors.deepGrey} />
        )}
      </TouchableOpacity>
      <TextInput
        style={styles.name}
        value={roomName}
        onChangeText={typed => change({ roomName: typed })}
        placeholder="Đặt tên nhóm"
        placeholderTextColor={AppColors.greyMVA}
        aria-label="Tên nhóm"
        maxLength={100}
      />
    </View>
    <ScrollView
      horizontal
      style={styles.strip}
      contentContainerStyle={styles.members}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {/* Keeps the rows in place when the first one is chosen. */}
      {!members.length && <Text style={AppTexts.note}>Chọn người vào nhóm</Text>}
      {members.map(member => (
        <SelectablePersonRow key={member.maNS} data={member} onSelectedItem={onRemove} />
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  head: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    paddingHorizontal: scaleSize(12),
    paddingTop: scaleSize(10),
  },
  line: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(10) },
  picture: {
    alignItems: 'center',
    backgroundColor: AppColors.grey1,
    borderRadius: scaleSize(24),
    height: scaleSize(48),
    justifyContent: 'center',
    overflow: 'hidden',
    width: scaleSize(48),
  },
  name: {
    ...AppTexts.body,
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    flex: 1,
    height: scaleSize(44),
  },
  strip: { flexGrow: 0, flexShrink: 0 },
  members: { alignItems: 'center', minHeight: scaleSize(72) },
});
