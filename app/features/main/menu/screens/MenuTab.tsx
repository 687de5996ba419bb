/*
 * Draws the menu tab: the user's profile, a card of rows contributed through `useMenu`, a card of
 * fixed rows, the sign-out button and the version label. Both cards go through the same row
 * component, so a row is plain data with a label, an icon and a press handler. The login code
 * dialog is opened through a ref, while the menu slice's status is drawn by an overlay beside the
 * scrolling content.
 */
import { type ComponentProps, useEffect, useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { AppHeader } from '@/components/screens/AppHeader';
import { ScreenView } from '@/components/screens/ScreenContainer';
import { SliceStatusOverlay } from '@/components/screens/SliceStatusOverlay';
import { EnvConfig } from '@/config/EnvConfig';
import { getCodePushVersion } from '@/features/account/auth/actions';
import { getVersionLabel } from '@/features/account/auth/getVersionLabel';
import { storeLink } from '@/features/account/auth/storeLink';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useMenu } from '@/navigation/useMenu';
import { openLink } from '@/platform/links';
import { shareLink } from '@/platform/share';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, AppTexts, commonStyles, font, scaleSize } from '@/theme';
import { getAvatarSource } from '@/utils/fileUrl';

import { type LoginCodeHandle, LoginCodeModal } from '../LoginCodeModal';
import { MenuTabRow } from '../MenuTabRow';
import { signOut } from '../signOut';
import { MenuSlice } from '../slice';

/**
 * Taken from the component's props, so `style` can't be set by a row.
 */
type MenuRow = ComponentProps<typeof MenuTabRow>;

/**
 * A function rather than a constant, because one row needs the callback of the mounted screen.
 * Labels serve as React keys in `RowCard`, so they must differ within a card. Rows that give
 * `iconSet` replace the 'fa' default of `MenuTabRow`; the others keep it.
 */
const appRows = (askForLoginCode: () => void): MenuRow[] => [
  { label: Strings.screens.menu.functions.shareApp, iconName: 'share-alt', onPress: shareApp },
  { label: 'Facebook', iconName: 'facebook-f', onPress: () => openLink(EnvConfig.SUPPORT_PAGE_URL) },
  { label: 'Mã đăng nhập sang thiết bị mới', iconName: 'share-alt', onPress: askForLoginCode },
  {
    label: 'Liên hệ',
    iconSet: 'fa5',
    iconName: 'facebook-messenger',
    onPress: () => openLink(EnvConfig.SUPPORT_CHAT_URL),
  },
  { label: 'Cập nhật', iconSet: 'fa5', iconName: 'sync-alt', onPress: () => openLink(storeLink()) },
];

/**
 * May stand below `appRows`, which uses it, because that function is first called at render, when
 * this constant has its value.
 */
const shareApp = () =>
  shareLink({ title: 'App QELOffice', message: 'Link tải app QELOffice', url: EnvConfig.APP_DOWNLOAD_URL });

function ProfileCard() {
  const user = useAppSelector(state => state.AuthReducer.user);
  // The trim removes the space left over when a part is missing: `hoDem` 'A B' with `ten` 'C'
  // gives 'A B C', without `ten` it gives 'A B', and without a user the name is empty.
  const name = `${user?.hoDem ?? ''} ${user?.ten ?? ''}`.trim();
  return (
    <Pressable
      style={styles.profile}
      onPress={() => navigate('Profile')}
      role="button"
      aria-label={`Thông tin cá nhân: ${name}, ${user?.maNS}`}
    >
      <Image source={getAvatarSource(user?.avatarUrl)} style={styles.avatar} />
      <View style={commonStyles.flex}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.maNS}>{user?.maNS}</Text>
      </View>
    </Pressable>
  );
}

/**
 * Each row but the first gets a line above it, so three rows show two lines and none at the card's
 * edges.
 */
function RowCard({ rows }: { rows: MenuRow[] }) {
  // Without this an empty list would leave a card with no content, and the page's gap around it.
  if (!rows.length) return null;
  return (
    <View style={styles.card}>
      {rows.map((row, index) => (
        <View key={row.label} style={index > 0 && styles.line}>
          <MenuTabRow {...row} iconRight={false} />
        </View>
      ))}
    </View>
  );
}

export default function MenuTab() {
  // Re-renders when the user's rights or the app's version change.
  useAppSelector(state => state.AuthReducer);
  // Null until the dialog is mounted, hence the optional call where the row is pressed.
  const loginCode = useRef<LoginCodeHandle>(null);
  // Asks for the version once per mount; the label below follows when the answer reaches the
  // state.
  useEffect(() => {
    dispatch(getCodePushVersion());
  }, []);

  // `useMenu` is a hook called inside this JSX, so no early return may be placed above it and its
  // card can't be made conditional.
  return (
    <ScreenView backgroundColor={AppColors.secondary2}>
      <AppHeader title={Strings.screens.menu.title} />
      <View style={commonStyles.container}>
        <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
          <ProfileCard />
          <RowCard rows={useMenu('Menu')} />
          <RowCard rows={appRows(() => loginCode.current?.open())} />
          <AppButton
            label={Strings.common.logout.title}
            colorSet="secondary"
            style={styles.signOut}
            onPress={signOut}
          />
          <Text style={styles.version}>{getVersionLabel()}</Text>
        </ScrollView>
        <SliceStatusOverlay slice={MenuSlice} />
      </View>
      <LoginCodeModal ref={loginCode} />
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  page: { gap: AppMetrics.padding, padding: AppMetrics.padding },
  profile: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    borderRadius: scaleSize(16),
    flexDirection: 'row',
    gap: scaleSize(14),
    padding: scaleSize(16),
  },
  avatar: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.secondary,
    borderRadius: scaleSize(25),
    borderWidth: 1,
    height: scaleSize(50),
    width: scaleSize(50),
  },
  name: AppTexts.heading,
  maNS: font(16, 'medium'),
  card: { backgroundColor: AppColors.grey2, borderRadius: scaleSize(16), paddingHorizontal: scaleSize(16) },
  line: { borderTopColor: AppColors.lineDivider, borderTopWidth: StyleSheet.hairlineWidth },
  signOut: { minHeight: scaleSize(44) },
  version: { ...AppTexts.note, textAlign: 'center' },
});
