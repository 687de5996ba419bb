import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/icons/Icon';
import { SliceStatusOverlay } from '@/components/screens/SliceStatusOverlay';
import { screenOf } from '@/navigation/lazyScreen';
import { openRoute } from '@/navigation/routes';
import { tabLayout } from '@/navigation/tabLayout';
import { visibleTabs } from '@/navigation/tabs';
import { useParams } from '@/navigation/useParams';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics } from '@/theme';

import { canUseCalendar } from '../../../office/calendar/permissions';
import { getDataFromServer, loadLocalStorage, resumeLogin } from '../actions';
import { canViewMenuWhite } from '../permissions';
import { HomeSlice } from '../slice';

const Tabs = createBottomTabNavigator();

function MainTabs() {
  const { bottom } = useSafeAreaInsets();
  const white = canViewMenuWhite();
  return (
    <Tabs.Navigator
      initialRouteName="Home"
      backBehavior="none"
      screenLayout={tabLayout}
      screenOptions={{
        headerShown: false,
        tabBarShowLabel: false,
        tabBarIconStyle: { flex: 1 },
        tabBarStyle: {
          backgroundColor: white ? AppColors.white : AppColors.secondary2,
          height: AppMetrics.tabBar + bottom,
        },
        tabBarActiveTintColor: white ? AppColors.secondary2 : AppColors.white,
        tabBarInactiveTintColor: white ? AppColors.deepGrey : AppColors.lightGrey,
      }}
    >
      {visibleTabs().map(({ name, label, icon, screen }) => (
        <Tabs.Screen
          key={name}
          name={name}
          getComponent={() => screenOf(screen)}
          options={{
            tabBarAccessibilityLabel: label,
            tabBarIcon: ({ color, size }) => (
              <Icon
                set={icon.set}
                name={icon.name}
                size={Math.min(size, 20) + (icon.grow ?? 0)}
                color={color}
              />
            ),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}

/** Opens the function in the route's `func` param. */
function useHandedFunction() {
  const { func } = useParams<'Home'>() ?? {};
  useEffect(() => {
    const { id, screen } = func ?? {};
    if (!screen || id === 1) return;
    const timer = setTimeout(() => openRoute(screen), 300);
    return () => clearTimeout(timer);
  }, [func]);
}

export default function MainScreen() {
  // Re-renders when the user's rights change, as new rights can add tabs.
  useAppSelector(state => state.AuthReducer.user);
  useHandedFunction();
  const hasCalendar = canUseCalendar();
  useEffect(() => {
    if (hasCalendar) dispatch(getDataFromServer());
  }, [hasCalendar]);
  useEffect(() => {
    const listener = AppState.addEventListener(
      'change',
      state => state === 'active' && dispatch(resumeLogin()),
    );
    dispatch(loadLocalStorage());
    return () => listener.remove();
  }, []);
  return (
    <>
      <MainTabs />
      {/* No loading overlay: uploading an avatar can take minutes, and the avatar shows its own loading indicator. */}
      <SliceStatusOverlay slice={HomeSlice} busy={false} />
    </>
  );
}
