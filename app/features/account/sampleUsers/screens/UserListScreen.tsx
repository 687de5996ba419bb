/*
 * Lists the sample users as cards, with buttons to add, edit and delete. The screen keeps no copy
 * of the users: it dispatches actions and draws what the slice holds. A deletion is followed by a
 * reload, which brings back a proper list.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { AddButton } from '@/components/buttons/headerButtons';
import { AppHeader } from '@/components/screens/AppHeader';
import { ScreenView } from '@/components/screens/ScreenContainer';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, AppTexts, commonStyles, scaleSize } from '@/theme';

import { deleteUser, getListUser } from '../actions';
import type { SampleUser } from '../types';

/**
 * The reload is dispatched from the success callback, so a failed deletion doesn't start one. It
 * is needed because the reply to a deletion takes the place of the list in the store.
 */
async function askToDelete({ id }: SampleUser) {
  if (await dialogs.ask('Cảnh báo', 'Bạn có chắc muốn xoá?', ['Xóa', 'Hủy bỏ']))
    dispatch(deleteUser({ idUser: id }, () => dispatch(getListUser())));
}

const UserCard = ({ user }: { user: SampleUser }) => (
  <View style={styles.card}>
    <Text style={styles.name}>{`Tên: ${user.name}`}</Text>
    <Text style={styles.line}>{`Tuổi: ${user.age}`}</Text>
    <Text style={styles.line}>{`Địa chỉ: ${user.address}`}</Text>
    <View style={styles.buttons}>
      <AppButton label="Sửa" style={styles.button} onPress={() => navigate('AddUserList', { user })} />
      <AppButton label="Xoá" colorSet="red" style={styles.button} onPress={() => askToDelete(user)} />
    </View>
  </View>
);

export default function UserListScreen() {
  // `UserReducer` is the name under which the slice is registered, so the two must change
  // together.
  const { listUsers } = useAppSelector(state => state.UserReducer);
  const focused = useIsFocused();
  // Runs on each change of focus but loads only on gaining it, so coming back from another screen
  // fetches the list anew.
  useEffect(() => {
    if (focused) dispatch(getListUser());
  }, [focused]);
  // `listUsers` may briefly be an object without `map`, hence the `Array.isArray` check; no cards
  // are drawn meanwhile.
  return (
    <ScreenView backgroundColor={AppColors.secondary2}>
      <AppHeader
        title={Strings.test1.title}
        navRight={<AddButton onPress={() => navigate('AddUserList')} />}
      />
      <ScrollView style={commonStyles.container} contentContainerStyle={styles.page}>
        {Array.isArray(listUsers) && listUsers.map(user => <UserCard key={user.id} user={user} />)}
      </ScrollView>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(12), padding: AppMetrics.padding },
  card: { backgroundColor: AppColors.grey2, borderRadius: scaleSize(16), padding: scaleSize(16) },
  name: { ...AppTexts.heading, marginBottom: scaleSize(4) },
  line: { ...AppTexts.body, lineHeight: scaleSize(22) },
  buttons: { flexDirection: 'row', gap: scaleSize(12), marginTop: scaleSize(12) },
  button: { flex: 1 },
});
