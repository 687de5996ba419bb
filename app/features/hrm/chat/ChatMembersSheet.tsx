import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { EmployeeUnitRow } from '@/components/people/EmployeeUnitRow';
import { Divider } from '@/components/rows/rows';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, scaleSize } from '@/theme';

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
  <BottomSheet visible={visible} onClose={onClose} title={`Thành viên nhóm (${members.length})`}>
    {!members.length && <Text style={AppTexts.note}>{Strings.common.emptyList}</Text>}
    {byRole(members).map((member, place) => (
      <View key={member.maNS}>
        {place > 0 && <Divider />}
        <TouchableOpacity style={styles.row} onPress={() => onClickItem(member)} role="button">
          <EmployeeUnitRow data={{ ...member, tenDonVi: member.tenDonViCha }}>
            {member.role === 'Admin' && <Icon name="key" size={scaleSize(18)} color={AppColors.yellow2} />}
          </EmployeeUnitRow>
        </TouchableOpacity>
      </View>
    ))}
  </BottomSheet>
);

const styles = StyleSheet.create({ row: { paddingVertical: scaleSize(8) } });
