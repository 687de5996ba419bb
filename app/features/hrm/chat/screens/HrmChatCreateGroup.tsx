import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { type ListRenderItem, StyleSheet, TouchableOpacity } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useForm } from '@/components/hooks/useForm';
import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { EmployeeUnitRow } from '@/components/people/EmployeeUnitRow';
import { replace } from '@/navigation/NavigationService';
import { AppStore } from '@/store/AppStore';
import { dispatch, useAppSelector, useUser } from '@/store/hooks';
import { removeById } from '@/store/pagedList';
import { AppColors, scaleSize } from '@/theme';

import { type ContactQuery, getListHrm_v3 } from '../../people/actions';
import { HrmSlice, updateHrmState } from '../../slice';
import type { NhanSuItem } from '../../types';
import { onCreateGroupChat } from '../actions';
import { type GroupForm, GroupHead } from '../GroupHead';

const codeOf = ({ maNS }: NhanSuItem) => maNS;
const everybody = { lst_DonVi: null, sex: null, yFrom: null, yTo: null };
const ask = (query: ContactQuery, loadMore: boolean) => getListHrm_v3(loadMore, query);

/** Takes somebody into the group, or out of it. */
function toggle(person: NhanSuItem) {
  const { listUserToCreateGroup: held } = AppStore.getState().HrmReducer;
  const without = removeById(held, person.maNS, codeOf);
  const listUserToCreateGroup = without.length < held.length ? without : [...held, person];
  dispatch(updateHrmState({ listUserToCreateGroup }));
}

/** A new group: its name, and its members out of the directory. */
export default function HrmChatCreateGroup() {
  const navigation = useNavigation();
  const { maNS } = useUser();
  const { data, listUserToCreateGroup: members } = useAppSelector(state => state.HrmReducer);
  const { search, props } = useSearch('type');
  const form = useForm<GroupForm>(
    { roomName: '' },
    {
      refuse: ({ roomName }) =>
        !members.length ? 'Chưa chọn thành viên' : !roomName.trim() ? 'Chưa đặt tên nhóm' : undefined,
      send: ({ roomName, picture }) => {
        const nameRoom = roomName.trim();
        const file = picture ? { uri: picture, name: 'profile.jpg', type: 'image/jpeg' } : undefined;
        return onCreateGroupChat(
          { members: members.map(codeOf).join(','), roomName: nameRoom, file },
          group => {
            if (!group.length || !navigation.isFocused()) return;
            replace('HrmChatDetail', { nameRoom, roomID: group[0].idGroup, countMember: group.length });
          },
        );
      },
    },
  );
  const renderItem = useCallback<ListRenderItem<NhanSuItem>>(
    ({ item }) => {
      const chosen = members.some(member => member.maNS === item.maNS);
      // Who makes the group is in it anyway.
      if (item.maNS === maNS) return null;
      return (
        <TouchableOpacity
          style={styles.row}
          onPress={() => toggle(item)}
          role="checkbox"
          aria-checked={chosen}
        >
          <EmployeeUnitRow data={item}>
            <Icon
              name={chosen ? 'checkmark-circle' : 'ellipse-outline'}
              size={scaleSize(25)}
              color={chosen ? AppColors.secondary2 : AppColors.lightGrey}
            />
          </EmployeeUnitRow>
        </TouchableOpacity>
      );
    },
    [members, maNS],
  );
  return (
    <PagedListScreen
      slice={HrmSlice}
      title="Tạo nhóm"
      search={{ ...props, placeHolder: 'Tìm theo tên hoặc mã nhân sự' }}
      filters={<GroupHead value={form.value} change={form.change} members={members} onRemove={toggle} />}
      query={{ ...everybody, search: search.toLowerCase() }}
      held={data}
      ask={ask}
      idOf={codeOf}
      renderItem={renderItem}
      reloads={false}
      busy={form.sending}
    >
      <FloatingButton
        label="Tạo nhóm"
        icon="checkmark"
        color={AppColors.secondary2}
        onPress={() => form.submit()}
      />
    </PagedListScreen>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: scaleSize(6), paddingVertical: scaleSize(8) } });
