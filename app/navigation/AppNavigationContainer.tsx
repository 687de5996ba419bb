import { NavigationContainer } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { PortalHost } from '@/components/layers/Portal';
import { UnderLayers } from '@/components/layers/UnderLayers';

import { navigationRef } from './NavigationService';
import { RootNavigator } from './RootNavigator';

export function AppNavigationContainer({ first }: { first: App.RouteName }) {
  // Navigation must not change the page's title: in the browser it shows the number that phones have on the app
  // icon.
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <View style={styles.plane}>
        <UnderLayers>
          <RootNavigator first={first} />
        </UnderLayers>
        <PortalHost />
      </View>
    </NavigationContainer>
  );
}

const styles = StyleSheet.create({
  // Keeps the layers' `zIndex` to themselves: the root's toasts lie above them.
  plane: { flex: 1, zIndex: 0 },
});
