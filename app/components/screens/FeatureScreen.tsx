import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import {
  type PropsWithChildren,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
} from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { showScreen } from '@/notices/senders';
import { onBackPress } from '@/platform/back';
import { AppColors, commonStyles } from '@/theme';
import { phrase } from '@/utils/phrase';

import { StaleBanner } from '../unsaved/StaleBanner';
import { UnconfirmedBanner } from '../unsaved/UnconfirmedBanner';
import { UnsavedTrackerContext } from '../unsaved/unsavedTracker';
import { AppHeader } from './AppHeader';
import { ScreenContainer } from './ScreenContainer';
import { type SignalledSlice, SliceStatusOverlay } from './SliceStatusOverlay';

interface Props extends PropsWithChildren {
  /** Slice whose loading state and errors the screen shows. */
  slice?: SignalledSlice;
  title?: string;
  /** Name of the record, for messages that appear after the user has gone to another screen. */
  about?: string | null;
  right?: ReactNode;
  /** Called by the header's arrow and the back key, if leaving the screen must do more than go back. */
  onBack?: () => void;
  /** Takes the place of the title bar. */
  header?: ReactNode;
  /** Shows the loading indicator; used in place of the slice's loading state. */
  busy?: boolean;
  /** Called for each tap that the loading indicator keeps from the screen. */
  onBlockedTap?: () => void;
}

/** The frame of nearly every screen: title bar, content, loading indicator and error. */
export function FeatureScreen({
  slice,
  title,
  about,
  right,
  onBack,
  header,
  busy,
  onBlockedTap,
  children,
}: Props) {
  const navigation = useNavigation();
  const focused = useIsFocused();
  const route = useRoute();
  const name = phrase`${title} · ${about}`;
  // A layout effect, as it has to run before the screen sends any request.
  useLayoutEffect(() => (focused ? showScreen(route, name) : undefined), [focused, route, name]);
  const holder = use(UnsavedTrackerContext);
  useEffect(() => holder?.goOn('open'), [holder]);
  const asksFirst = onBack !== undefined;
  const goBack = useEffectEvent(() => onBack?.());
  // Registered only once: the newest listener gets the back key, and that has to be the one of a layer opened
  // since.
  useEffect(() => (focused && asksFirst ? onBackPress(() => goBack()) : undefined), [focused, asksFirst]);
  useEffect(() => {
    if (!asksFirst) return;
    // On iPhones a swipe from the edge would leave the screen without calling `onBack`.
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [asksFirst, navigation]);
  return (
    <ScreenContainer backgroundColor={AppColors.secondary2}>
      {header ?? <AppHeader title={title} navigation={navigation} backOverwrite={onBack} navRight={right} />}
      {/* Android needs this for rows that can be swiped. */}
      <GestureHandlerRootView style={commonStyles.container}>
        <StaleBanner />
        <UnconfirmedBanner />
        {children}
        <SliceStatusOverlay slice={slice} busy={busy} onBlockedTap={onBlockedTap} />
      </GestureHandlerRootView>
    </ScreenContainer>
  );
}
