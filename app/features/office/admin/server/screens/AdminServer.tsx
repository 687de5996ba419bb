import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { itemKey } from '@/components/lists/rowKeys';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { AppMetrics, scaleSize } from '@/theme';

import { getAdminServerData, updateAdminServerConfig } from '../requests';
import { ServerConfigRow } from '../ServerConfigRow';
import { AdminConfigServerSlice } from '../slice';
import type { ConfigValue, ServerConfigItem } from '../types';

const showError = (message: string) =>
  dispatch(AdminConfigServerSlice.actions.showAdminServerError('ADM_00', message));

export default function AdminServer() {
  const { isFocused } = useNavigation();
  const configs = useFetch(getAdminServerData(), { reloads: false });
  useEffect(() => {
    // Android's back key hides the keyboard but leaves the field focused.
    const listener = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => listener.remove();
  }, []);

  const propose = async ({ code, name }: ServerConfigItem, value: ConfigValue) => {
    // A field also ends its editing when the screen is left.
    if (!isFocused()) return;
    if (!(await dialogs.ask('Xác nhận thay đổi cấu hình', `${name}: ${value}`, [], 'info'))) return;
    dispatch(
      updateAdminServerConfig(code, value, () => {
        configs.change(held => held.map(item => (item.code === code ? { ...item, value } : item)));
        dialogs.tell('Cập nhật thành công', '');
      }),
    );
  };

  return (
    <FeatureScreen slice={AdminConfigServerSlice} title={Strings.screens.admin.server}>
      <FetchedForm dataSource={configs} contentContainerStyle={styles.page}>
        {configs.data?.map((item, index) => (
          <ServerConfigRow
            // The key includes the value: after a change, the row remounts and its field shows the new value.
            key={itemKey(item, index)}
            name={item.name}
            value={item.value}
            onChangeValue={value => propose(item, value)}
            onError={showError}
          />
        ))}
      </FetchedForm>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: AppMetrics.padding - scaleSize(10), paddingVertical: scaleSize(10) },
});
