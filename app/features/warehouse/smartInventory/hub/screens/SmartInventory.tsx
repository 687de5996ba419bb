import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState, useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/icons/Icon';
import { AboveTabBar } from '@/components/screens/ScreenContainer';
import type { Load } from '@/features/manifest';
import { guardScreen, screenOf } from '@/navigation/lazyScreen';
import { AppColors, AppMetrics, font } from '@/theme';

interface Tab {
  label: string;
  icon: string;
  load: Load;
  /** Stays as it was while another tab is in front. */
  stays?: boolean;
}

const tabs: Record<string, Tab> = {
  HomeInventory: { label: 'Trang chính', icon: 'home', load: () => import('./FunctionMenu') },
  Diagram: { label: 'Trực quan', icon: 'map', load: () => import('../../diagram/screens/Diagram') },
  Stock: { label: 'Stock', icon: 'pie-chart', load: () => import('../../stock/screens/Stock') },
  VisualInventory: {
    label: 'Báo cáo',
    icon: 'podium',
    load: () => import('../../stock/screens/VisualInventory'),
    stays: true,
  },
};

const Tabs = createBottomTabNavigator();

/** What lies over the tabs leaves them as they are; changing to another tab begins anew. */
function DrawnAnew({ children }: PropsWithChildren) {
  const { key, name } = useRoute();
  const isChosen = useNavigationState(({ routes, index }) => routes[index].key === key);
  return isChosen || tabs[name].stays ? children : null;
}

const tabLayout = (screen: Parameters<typeof guardScreen>[0]) => (
  <AboveTabBar value={true}>
    <DrawnAnew>{guardScreen(screen)}</DrawnAnew>
  </AboveTabBar>
);

const tabLabel = ({ color, children }: { color: string; children: string }) => (
  <Text style={font(11, 'medium', color)} numberOfLines={1}>
    {children}
  </Text>
);

/** The home of the fabric-roll warehouse. */
export default function SmartInventory() {
  const { bottom } = useSafeAreaInsets();
  return (
    <Tabs.Navigator
      backBehavior="none"
      screenLayout={tabLayout}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: AppColors.secondary2,
        tabBarInactiveTintColor: AppColors.deepGrey,
        tabBarHideOnKeyboard: true,
        tabBarLabel: tabLabel,
        tabBarStyle: { height: AppMetrics.tabBar + bottom },
      }}
    >
      {Object.entries(tabs).map(([name, { label, icon, load }]) => (
        <Tabs.Screen
          key={name}
          name={name}
          getComponent={() => screenOf(load)}
          options={{
            title: label,
            tabBarIcon: ({ color }) => <Icon name={icon} size={22} color={color} />,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
