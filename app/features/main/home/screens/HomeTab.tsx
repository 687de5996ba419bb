import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable, { type SortableGridRenderItem } from 'react-native-sortables';

import { Icon } from '@/components/icons/Icon';
import { ScreenContainer } from '@/components/screens/ScreenContainer';
import { storeLink } from '@/features/account/auth/storeLink';
import { features } from '@/features/registered';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { pickAvatar } from '@/platform/filePicker';
import { openLink } from '@/platform/links';
import { askToNotify } from '@/platform/permissions';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, AppTexts, commonStyles, scaleSize } from '@/theme';
import { badgeText } from '@/utils/badgeText';
import { getAvatarSource } from '@/utils/fileUrl';

import { registerID } from '../../notification/actions';
import {
  checkAppUpdate,
  getShowDragToolTip,
  hideDragToolTip,
  updateFunctionsSort,
  uploadAvatar,
} from '../actions';
import { FunctionTile } from '../FunctionTile';
import { inOrder } from '../inOrder';
import { NotificationBell } from '../NotificationBell';
import { openHomeFunction } from '../openHomeFunction';
import type { MenuFunction } from '../types';
import { useKeptPhotoNotice } from '../useKeptPhotoNotice';

const HINT = 'Ấn giữ và di chuyển để sắp xếp các chức năng';

async function askForNotifications() {
  // Sets up push messages, which failed at the sign-in if the permission was missing.
  if (await askToNotify('Bạn cần cấp quyền thông báo')) dispatch(registerID());
}

/** Asks for the right to notify once the user has seen what the app is. */
function useNotificationPermission() {
  useEffect(() => {
    const timer = setTimeout(() => askForNotifications().catch(() => {}), 5000);
    return () => clearTimeout(timer);
  }, []);
}

async function changeAvatar() {
  const image = await pickAvatar();
  if (image)
    dispatch(
      uploadAvatar(image, () =>
        AppGlobals.showToast({ type: 'success', text1: Strings.screens.welcome.uploadAvatarSuccess }),
      ),
    );
}

function Header() {
  const { user } = useAppSelector(state => state.AuthReducer);
  const sending = useAppSelector(state => state.HomeReducer.requesting);
  const badge = useAppSelector(state => state.NotificationReducer.badge);
  return (
    <View style={styles.header}>
      <TouchableOpacity
        onPress={changeAvatar}
        disabled={sending}
        role="button"
        aria-label="Đổi ảnh đại diện"
        aria-busy={sending}
      >
        <Image source={getAvatarSource(user?.avatarUrl)} style={styles.avatar} />
        {sending && <ActivityIndicator color={AppColors.orangeMVA} style={StyleSheet.absoluteFill} />}
      </TouchableOpacity>
      <Text style={styles.name} numberOfLines={1}>
        {`${user?.hoDem ?? ''} ${user?.ten ?? ''}`.trim()}
      </Text>
      <NotificationBell badge={badge} onPress={() => navigate('Notification')} />
    </View>
  );
}

function NewVersion() {
  const [newer, setNewer] = useState(false);
  useEffect(() => {
    dispatch(checkAppUpdate(setNewer));
  }, []);
  if (!newer) return null;
  return (
    <TouchableOpacity style={styles.newVersion} onPress={() => openLink(storeLink())} role="link">
      <Icon name="arrow-up-circle" size={scaleSize(20)} color={AppColors.secondary2} />
      <Text style={styles.newVersionText}>{Strings.screens.welcome.newVersion}</Text>
    </TouchableOpacity>
  );
}

/** The granted functions. Held tiles can be dragged; the release after a drag is no press. */
function FunctionGrid({ scroll }: { scroll: ReturnType<typeof useAnimatedRef<Animated.ScrollView>> }) {
  const { groups, order } = useAppSelector(state => state.HomeReducer);
  const [showHint, setShowHint] = useState<boolean>();
  const dragging = useRef(false);
  const tiles = useMemo(() => inOrder(groups, order ?? []), [groups, order]);

  useEffect(() => {
    dispatch(getShowDragToolTip(setShowHint));
  }, []);
  const closeHint = () => {
    setShowHint(false);
    dispatch(hideDragToolTip());
  };
  const renderItem = useCallback<SortableGridRenderItem<MenuFunction>>(
    ({ item }) => (
      <Pressable
        onPress={() => !dragging.current && openHomeFunction(item)}
        style={({ pressed }) => pressed && styles.pressed}
        role="button"
        aria-label={[item.name, badgeText(item.badgeNumber ?? 0)].filter(Boolean).join(', ')}
      >
        <FunctionTile data={item} style={styles.tile} />
      </Pressable>
    ),
    [],
  );
  // Hidden until order and hint are known: if the tiles moved afterwards, the user could tap the wrong one.
  if (!order || showHint === undefined || !tiles.length) return null;
  return (
    <View style={styles.grid}>
      {showHint && tiles.length > 1 && (
        <TouchableOpacity style={styles.hint} onPress={closeHint} role="button" aria-label={`${HINT}. Đóng`}>
          <Text style={styles.hintText}>{HINT}</Text>
          <Icon name="close" size={scaleSize(18)} color={AppColors.deepGrey} />
          <View style={styles.hintArrow} />
        </TouchableOpacity>
      )}
      <Sortable.Grid
        data={tiles}
        columns={4}
        rowGap={scaleSize(8)}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderItem}
        scrollableRef={scroll}
        dragActivationDelay={350}
        onDragStart={() => {
          dragging.current = true;
        }}
        onDragEnd={({ data, fromIndex, toIndex }) => {
          setTimeout(() => {
            dragging.current = false;
          });
          if (fromIndex !== toIndex) dispatch(updateFunctionsSort(data));
        }}
      />
    </View>
  );
}

export default function HomeTab() {
  const scroll = useAnimatedRef<Animated.ScrollView>();
  const focused = useIsFocused();
  useNotificationPermission();
  useKeptPhotoNotice();
  useEffect(() => {
    features.forEach(({ whenHome }) => whenHome?.().forEach(dispatch));
  }, [focused]);
  return (
    <ScreenContainer backgroundColor={AppColors.grey1}>
      <GestureHandlerRootView style={commonStyles.flex}>
        <Header />
        <Animated.ScrollView
          ref={scroll}
          contentContainerStyle={styles.page}
          showsVerticalScrollIndicator={false}
        >
          <FunctionGrid scroll={scroll} />
        </Animated.ScrollView>
        <NewVersion />
      </GestureHandlerRootView>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: { padding: scaleSize(10) },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(10),
    paddingHorizontal: AppMetrics.padding,
    paddingVertical: scaleSize(12),
  },
  avatar: {
    backgroundColor: AppColors.disable,
    borderColor: AppColors.secondary,
    borderRadius: scaleSize(20),
    borderWidth: 1,
    height: scaleSize(40),
    width: scaleSize(40),
  },
  name: { ...AppTexts.heading, flex: 1 },
  newVersion: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    borderRadius: scaleSize(12),
    flexDirection: 'row',
    gap: scaleSize(8),
    margin: scaleSize(10),
    padding: scaleSize(12),
  },
  newVersionText: { ...AppTexts.label, flex: 1 },
  grid: {
    backgroundColor: AppColors.white,
    borderRadius: scaleSize(16),
    paddingBottom: scaleSize(10),
    paddingTop: scaleSize(18),
  },
  tile: { width: '100%' },
  pressed: { opacity: 0.6 },
  hint: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    backgroundColor: AppColors.lightBlue1,
    borderRadius: scaleSize(8),
    flexDirection: 'row',
    gap: scaleSize(8),
    margin: scaleSize(10),
    marginTop: 0,
    maxWidth: '90%',
    padding: scaleSize(10),
  },
  hintText: { ...AppTexts.fine, flexShrink: 1 },
  hintArrow: {
    backgroundColor: AppColors.lightBlue1,
    bottom: -scaleSize(5),
    height: scaleSize(10),
    left: scaleSize(30),
    position: 'absolute',
    transform: [{ rotate: '45deg' }],
    width: scaleSize(10),
  },
});
