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
  /** Whose busy flag and error this screen shows. */
  slice?: SignalledSlice;
  title?: string;
  /** Which record it shows: what is told of that when the user has gone on names it. */
  about?: string | null;
  right?: ReactNode;
  /** What header arrow and back key do, where that isn't just going back. */
  onBack?: () => void;
  /** Takes the place of the title bar. */
  header?: ReactNode;
  /** In place of the slice's busy flag. */
  busy?: boolean;
}

/** The frame nearly every screen has: title bar, content, busy sign and error. */
export function FeatureScreen({ slice, title, about, right, onBack, header, busy, children }: Props) {
  const navigation = useNavigation();
  const focused = useIsFocused();
  const route = useRoute();
  const name = phrase`${title} · ${about}`;
  // Before anything on the screen is read or sent.
  useLayoutEffect(() => (focused ? showScreen(route, name) : undefined), [focused, route, name]);
  const holder = use(UnsavedTrackerContext);
  useEffect(() => holder?.goOn('open'), [holder]);
  const asksFirst = onBack !== undefined;
  const goBack = useEffectEvent(() => onBack?.());
  // Once: the newest listener gets the key, which belongs to what has opened over the screen since.
  useEffect(() => (focused && asksFirst ? onBackPress(() => goBack()) : undefined), [focused, asksFirst]);
  useEffect(() => {
    if (!asksFirst) return;
    // An iPhone's swipe from the edge would leave without it.
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [asksFirst, navigation]);
  return (
    <ScreenContainer backgroundColor={AppColors.secondary2}>
      {header ?? <AppHeader title={title} navigation={navigation} backOverwrite={onBack} navRight={right} />}
      {/* Without it Android swipes no row. */}
      <GestureHandlerRootView style={commonStyles.container}>
        <StaleBanner />
        <UnconfirmedBanner />
        {children}
        <SliceStatusOverlay slice={slice} busy={busy} />
      </GestureHandlerRootView>
    </ScreenContainer>
  );
}
