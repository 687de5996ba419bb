import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { openRoute } from '@/navigation/routes';
import { useMenu } from '@/navigation/useMenu';
import { dispatch } from '@/store/dispatch';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { updateSmartInventoryState } from '../../stock/slice';
import { getBooleanUseCheckingMachine } from '../khoCommon';

export default function HomeInventory() {
  useEffect(() => {
    void getBooleanUseCheckingMachine().then(useCheckingMachine => {
      if (useCheckingMachine) dispatch(updateSmartInventoryState({ useCheckingMachine }));
    });
  }, []);
  return (
    <FeatureScreen title={Strings.screens.welcome.functions.inventory}>
      <ScrollView contentContainerStyle={styles.tiles}>
        {useMenu('HomeInventory').map(({ label, imageAssets, screen, params }) => (
          <View key={label} style={styles.place}>
            <TouchableOpacity
              style={styles.tile}
              onPress={() => openRoute(screen, params)}
              role="button"
              aria-label={label}
            >
              <Image source={imageAssets} style={styles.picture} resizeMode="contain" aria-hidden />
              <Text style={styles.name} numberOfLines={2} adjustsFontSizeToFit>
                {label}
              </Text>
            </TouchableOpacity>
          </View>
        ))}
      </ScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: scaleSize(8) },
  place: { padding: scaleSize(6), width: `${100 / 3}%` },
  tile: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderColor: AppColors.warning,
    borderRadius: scaleSize(10),
    borderWidth: 1,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)',
    flexGrow: 1,
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(4),
    paddingVertical: scaleSize(12),
  },
  picture: { height: 60, width: 60 },
  name: { ...AppTexts.strong, textAlign: 'center' },
});
