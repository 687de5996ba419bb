import { Image, StyleSheet, Text, View } from 'react-native';

import { ScreenContainer } from '@/components/screens/ScreenContainer';
import { AppImages } from '@/config/AppImages';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, font, scaleSize } from '@/theme';

/** Stands in for a tab whose area isn't built yet. */
export default function PlannedTab() {
  const [title, apology] = useAppSelector(state => state.AuthReducer.messages.functionUpdating).split('\n');
  return (
    <ScreenContainer>
      <View style={styles.page}>
        <Image source={AppImages.sorryIcon} style={styles.picture} resizeMode="contain" />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.apology}>{apology}</Text>
      </View>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: AppMetrics.padding },
  picture: { height: scaleSize(120), marginBottom: scaleSize(24), width: scaleSize(120) },
  title: { ...font(17, 'bold'), textAlign: 'center' },
  apology: {
    ...font(14, 'regular', AppColors.deepGrey),
    marginTop: scaleSize(8),
    textAlign: 'center',
  },
});
