import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigation, useNavigationState } from '@react-navigation/native';
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/icons/Icon';
import { features } from '@/features/registered';
import { screenOf } from '@/navigation/lazyScreen';
import { tabBadge, tabLayout } from '@/navigation/tabLayout';
import { useParams } from '@/navigation/useParams';
import { requestMediaPermissions } from '@/platform/permissions';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { AppColors, AppMetrics, font, scaleSize } from '@/theme';
import { badgeText } from '@/utils/badgeText';
import { sumOf } from '@/utils/numbers';

import { CccdPrompt } from '../../citizenId/CccdPrompt';
import { getHrm_ListPost } from '../../posts/actions';
import { HRM_ALL_HISTORY } from '../../types';
import { type HrmTab, hrmTabs, tabOf } from '../tabs';
import { useOpenByCode } from '../useOpenByCode';

const Tabs = createBottomTabNavigator();

const loadOf = (name: HrmTab) => features.find(({ routes }) => routes?.[name])!.routes![name]!;

/** Renders its children only while their tab is selected. They stay if another screen covers the network. */
function WhileInFront({ tab, children }: PropsWithChildren<{ tab: string }>) {
  return useNavigationState(({ routes, index }) => routes[index].name) === tab ? children : null;
}

/** Goes where a tapped notification leads, also when the network was open already. */
function useEntry() {
  const { data } = useParams<'Hrm'>() ?? {};
  const navigation = useNavigation();
  const openByCode = useOpenByCode();
  useEffect(() => {
    const screen = tabOf(data);
    if (screen) navigation.setParams({ screen } as object);
    else if (data?.dataRoute === 'HrmUserHistory' || data?.dataRoute === 'HrmPage') openByCode(data.maNS);
  }, [data, navigation, openByCode]);
}

const optionsOf = (
  { label, icon, size }: (typeof hrmTabs)[number],
  unread: number,
): BottomTabNavigationOptions => ({
  tabBarAccessibilityLabel: unread ? `${label}, ${badgeText(unread)} tin chưa đọc` : label,
  tabBarBadge: badgeText(unread),
  tabBarIcon: ({ focused, color }) => (
    <View style={styles.tab}>
      <Icon name={focused ? icon : `${icon}-outline`} size={scaleSize(size)} color={color} />
      {focused && (
        <Text style={[styles.label, { color }]} numberOfLines={1} maxFontSizeMultiplier={1.4}>
          {label}
        </Text>
      )}
    </View>
  ),
});

/** The staff network: its feed, the directory, the own timeline and the chat. */
export default function Hrm() {
  const { bottom } = useSafeAreaInsets();
  const unread = useAppSelector(({ HrmReducer }) =>
    sumOf(HrmReducer.listRoomChat, ({ countNewMsg }) => countNewMsg),
  );
  const { maNS } = useUser();
  useEntry();
  useEffect(() => void requestMediaPermissions(), []);
  return (
    <>
      <Tabs.Navigator
        backBehavior="none"
        screenLayout={tabLayout}
        screenListeners={({ route }) => ({
          tabPress: event => {
            const { requesting, actionID } = AppStore.getState().HrmReducer;
            // Stays on the tab while one of its requests is in flight.
            if (requesting) event.preventDefault();
            else if (route.name === 'HrmHistory' && actionID.isReloadHistory)
              dispatch(getHrm_ListPost(false, { maNSCheck: maNS ?? '', status: HRM_ALL_HISTORY }));
          },
        })}
        screenOptions={{
          headerShown: false,
          tabBarShowLabel: false,
          tabBarIconStyle: styles.icon,
          tabBarBadgeStyle: tabBadge,
          tabBarStyle: { backgroundColor: AppColors.white, height: AppMetrics.tabBar + bottom },
          tabBarActiveTintColor: AppColors.secondary2,
          tabBarInactiveTintColor: AppColors.deepGrey,
        }}
      >
        {hrmTabs
          .filter(({ visible }) => !visible || visible())
          .map(tab => (
            <Tabs.Screen
              key={tab.name}
              name={tab.name}
              getComponent={() => screenOf(loadOf(tab.name))}
              layout={
                tab.dropped
                  ? screen => <WhileInFront tab={tab.name}>{tabLayout(screen)}</WhileInFront>
                  : undefined
              }
              options={optionsOf(tab, tab.name === 'HrmChatList' ? unread : 0)}
            />
          ))}
      </Tabs.Navigator>
      <CccdPrompt />
    </>
  );
}

const styles = StyleSheet.create({
  // The badge stands at its right edge.
  icon: { flex: 1, width: scaleSize(60) },
  tab: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  label: font(10, 'medium'),
});
