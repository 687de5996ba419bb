import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState, useRoute } from '@react-navigation/native';
import { createContext, type PropsWithChildren, use } from 'react';
import { Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/icons/Icon';
import { AboveTabBar } from '@/components/screens/ScreenContainer';
import type { Load } from '@/features/manifest';
import { AppColors, AppMetrics, font } from '@/theme';

import { guardScreen, screenOf } from './lazyScreen';
import { tabBadge } from './tabLayout';

export interface AreaTab {
  label: string;
  icon: string;
  load: Load;
  /** Stays as it was while another tab is in front. */
  stays?: boolean;
  params?: object;
  /** Number of items that wait there; 0 isn't shown. */
  badge?: number;
}

type Tabs = Record<string, AreaTab>;

const Navigator = createBottomTabNavigator();
const AreaTabs = createContext<Tabs>({});

/**
 * Unmounts a tab when the user changes to another one, so that it starts afresh. A screen on top of the tabs
 * doesn't.
 */
function DrawnAnew({ children }: PropsWithChildren) {
  const { key, name } = useRoute();
  const isChosen = useNavigationState(({ routes, index }) => routes[index].key === key);
  return isChosen || use(AreaTabs)[name].stays ? children : null;
}

const tabLayout = (screen: Parameters<typeof guardScreen>[0]) => (
  <AboveTabBar value={true}>
    <DrawnAnew>{guardScreen(screen)}</DrawnAnew>
  </AboveTabBar>
);

const tabLabel = ({ color, children }: { color: string; children: string }) => (
  <Text style={font(11, 'medium', color)} numberOfLines={1} adjustsFontSizeToFit maxFontSizeMultiplier={1.4}>
    {children}
  </Text>
);

/** An area of several pages with a tab bar below them. The way back leaves the whole of it. */
export function TabbedArea({ tabs }: { tabs: Tabs }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <AreaTabs value={tabs}>
      <Navigator.Navigator
        backBehavior="none"
        screenLayout={tabLayout}
        screenOptions={{
          headerShown: false,
          tabBarActiveTintColor: AppColors.secondary2,
          tabBarInactiveTintColor: AppColors.deepGrey,
          tabBarHideOnKeyboard: true,
          tabBarLabel: tabLabel,
          tabBarBadgeStyle: tabBadge,
          tabBarStyle: { height: AppMetrics.tabBar + bottom },
        }}
      >
        {Object.entries(tabs).map(([name, { label, icon, load, params, badge }]) => (
          <Navigator.Screen
            key={name}
            name={name}
            getComponent={() => screenOf(load)}
            initialParams={params}
            options={{
              title: label,
              tabBarBadge: badge || undefined,
              tabBarIcon: ({ color }) => <Icon name={icon} size={22} color={color} />,
            }}
          />
        ))}
      </Navigator.Navigator>
    </AreaTabs>
  );
}
