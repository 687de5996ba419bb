import { NavigationContainer } from '@react-navigation/native';

import { PortalHost } from '@/components/layers/Portal';

import { navigationRef } from './NavigationService';
import { RootNavigator } from './RootNavigator';

export function AppNavigationContainer() {
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ formatter: () => 'QELOffice' }}>
      <RootNavigator />
      <PortalHost />
    </NavigationContainer>
  );
}
