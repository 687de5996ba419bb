import { FlatList, Image, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/AppButton';
import { FeatureScreen } from '@/components/FeatureScreen';
import { Strings } from '@/i18n';
import { dispatch, useAppSelector } from '@/store/hooks';
import { AppColors, AppFonts, AppMetrics, scaleSize } from '@/theme';

import { doLogout } from '../../auth/actions';
import { HomeSlice } from '../slice';

export default function Home() {
  const user = useAppSelector(state => state.AuthReducer.user);
  const groups = useAppSelector(state => state.HomeReducer.groups);
  return (
    <FeatureScreen slice={HomeSlice} title="QELOffice">
      <FlatList
        data={groups}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <Text style={styles.name}>
            {user?.hoDem} {user?.ten}
          </Text>
        }
        renderItem={({ item }) => (
          <View style={styles.row}>
            {item.image ? <Image source={item.image} style={styles.icon} /> : item.iconComp}
            <Text style={styles.label}>{item.name}</Text>
          </View>
        )}
        ListFooterComponent={
          <AppButton label={Strings.common.logout.title} onPress={() => dispatch(doLogout())} />
        }
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(12), padding: AppMetrics.padding },
  name: { ...AppFonts.bold, color: AppColors.primary, fontSize: scaleSize(20) },
  row: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(12) },
  icon: { height: scaleSize(36), width: scaleSize(36) },
  label: { ...AppFonts.medium, color: AppColors.primary, fontSize: scaleSize(15) },
});
