import { StyleSheet, TouchableOpacity } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { EmployeeUnitRow } from '@/components/people/EmployeeUnitRow';
import { Divider } from '@/components/rows/Divider';
import { AppColors, scaleSize } from '@/theme';

import type { ChatMemberItem } from '../types';
import { byRole } from './rules';

interface Props {
  visible: boolean;
  members: ChatMemberItem[];
  onClose: () => void;
  onClickItem: (member: ChatMemberItem) => void;
}

/** Who is in the room, its administrators first. */
export const ChatMembersSheet = ({ visible, members, onClose, onClickItem }: Props) => (
  <BottomSheet
    visible={visible}
    onClose={onClose}
    title={`Thành viên nhóm (${members.length})`}
    scrolls={false}
  >
    <AppFlatList
      data={byRole(members)}
      keyExtractor={({ maNS }) => maNS}
      renderItemSeparator={Divider}
      footerHeight={0}
      renderItem={({ item }) => (
        <TouchableOpacity style={styles.row} onPress={() => onClickItem(item)} role="button">
          <EmployeeUnitRow data={{ ...item, tenDonVi: item.tenDonViCha }}>
            {item.role === 'Admin' && <Icon name="key" size={scaleSize(18)} color={AppColors.yellow2} />}
          </EmployeeUnitRow>
        </TouchableOpacity>
      )}
    />
  </BottomSheet>
);

const styles = StyleSheet.create({ row: { paddingVertical: scaleSize(8) } });
