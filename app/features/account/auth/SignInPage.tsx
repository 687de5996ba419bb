/*
 * Lays out the pages before the sign-in: the logo, a title with an optional way back, the page's
 * own content, and a foot with the support link and the version. Outside browsers, a press beside
 * the fields closes the keyboard. The version is asked for once the app is idle after mounting,
 * and the label is drawn again when the store receives it.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { Image, Keyboard, Platform, Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ScreenContainer } from '@/components/screens/ScreenContainer';
import { AppImages } from '@/config/AppImages';
import { EnvConfig } from '@/config/EnvConfig';
import { whenIdle } from '@/platform/idle';
import { FormScrollView } from '@/platform/keyboard';
import { openLink } from '@/platform/links';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, AppTexts, commonStyles, font, scaleSize } from '@/theme';

import { getCodePushVersion } from './actions';
import { getVersionLabel } from './getVersionLabel';

export const SignInLogo = () => (
  <Image source={AppImages.appLogo} style={styles.logo} resizeMode="contain" alt="QELOffice" />
);

interface Props extends PropsWithChildren {
  title: string;
  /**
   * Without it the arrow is left out, and so is the empty box on the other side of the title. The
   * two have the same width, which keeps the title in the middle of the row.
   */
  onBack?: () => void;
}

/** What the pages before the sign-in share: logo, title, and support and version at the foot. */
export function SignInPage({ title, onBack, children }: Props) {
  // The value isn't used here, but the subscription is needed: `getVersionLabel()` is called while
  // rendering, and nothing else on this page would make it run again when the version changes.
  useAppSelector(state => state.AuthReducer.codePushVersion);
  // The effect hands back what `whenIdle` returns, which React takes as its cleanup. The empty
  // list makes it run once for each mounted page, so opening another of these pages asks again.
  useEffect(() => whenIdle(() => void dispatch(getCodePushVersion())), []);
  return (
    <ScreenContainer>
      <FormScrollView contentContainerStyle={styles.page} bounces={false}>
        <Pressable
          style={commonStyles.flex}
          // In browsers, a click on a field also presses what is around it, and the field would lose the focus.
          onPress={Platform.OS === 'web' ? undefined : Keyboard.dismiss}
          accessible={false}
          focusable={false}
        >
          <SignInLogo />
          <View style={styles.titleRow}>
            {onBack && (
              <TouchableOpacity
                style={styles.back}
                onPress={() => {
                  // Closes the keyboard before the page changes, so that it doesn't stay open over
                  // the page that follows.
                  Keyboard.dismiss();
                  onBack();
                }}
                hitSlop={10}
                role="button"
                aria-label="Quay lại"
              >
                <Icon name="chevron-back" size={30} color={AppColors.primary} />
              </TouchableOpacity>
            )}
            <Text style={[commonStyles.pageTitle, styles.title]} role="heading">
              {title}
            </Text>
            {onBack && <View style={styles.back} />}
          </View>
          {children}
        </Pressable>
        <View style={styles.foot}>
          <TouchableOpacity
            onPress={() => openLink(EnvConfig.SUPPORT_PAGE_URL)}
            hitSlop={12}
            role="link"
            aria-label="Hỗ trợ phần mềm"
          >
            <Text style={styles.facebook} allowFontScaling={false}>
              f
            </Text>
          </TouchableOpacity>
          <Text style={styles.version}>{getVersionLabel()}</Text>
        </View>
      </FormScrollView>
    </ScreenContainer>
  );
}

/**
 * `flexGrow` lets a short page fill the screen, with the foot at the bottom, while a long one can
 * still grow and scroll. `back` is a fixed 30 to match the icon's size, and gives the arrow and
 * its counterpart equal widths.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: AppMetrics.padding },
  logo: {
    alignSelf: 'center',
    height: scaleSize(100),
    marginVertical: AppMetrics.padding,
    width: scaleSize(200),
  },
  titleRow: {
    alignItems: 'center',
    flexDirection: 'row',
    paddingBottom: AppMetrics.padding * 2,
    paddingTop: AppMetrics.padding,
  },
  title: { flex: 1, textAlign: 'center' },
  back: { height: 30, width: 30 },
  foot: { alignItems: 'center', gap: scaleSize(20), paddingBottom: scaleSize(20), paddingTop: scaleSize(30) },
  facebook: {
    ...font(19, 'bold', AppColors.white),
    backgroundColor: AppColors.primary,
    borderRadius: scaleSize(4),
    height: scaleSize(25),
    lineHeight: scaleSize(26),
    overflow: 'hidden',
    textAlign: 'center',
    width: scaleSize(25),
  },
  version: AppTexts.note,
});
