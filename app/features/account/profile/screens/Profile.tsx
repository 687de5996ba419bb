/*
 * Shows the signed-in user's details as a column of labelled rows. Phone, email and password carry
 * a button that opens the screen for changing them; the other rows can only be read. The values
 * come from the store, so a change saved on one of those screens appears here once its saga has
 * updated the user, without a request from this page.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { ProfileSlice } from '../slice';

interface RowProps {
  label: string;
  /**
   * Left out for the password, whose row has a label and a button but shows no value.
   */
  value?: string;
  /** Long values wrap unless they are cut to one line. */
  oneLine?: boolean;
  /**
   * Without text the button shows the edit icon. The title is required either way, as it becomes
   * the aria-label and the icon alone would tell a screen reader nothing.
   */
  change?: { title: string; text?: string; open: () => void };
}

/**
 * The label has a fixed width and the value takes what the button leaves over, so a long value
 * wraps and the row grows beyond its minimum height.
 */
const Row = ({ label, value, oneLine, change }: RowProps) => (
  <View style={styles.row}>
    <Text style={[styles.text, styles.label]}>{label}</Text>
    <Text style={[styles.text, styles.value]} numberOfLines={oneLine ? 1 : undefined}>
      {value}
    </Text>
    {change && (
      <TouchableOpacity style={styles.change} onPress={change.open} role="button" aria-label={change.title}>
        {change.text ? (
          <Text style={[styles.text, styles.changeText]}>{change.text}</Text>
        ) : (
          <Icon set="fa" name="edit" size={scaleSize(20)} color={AppColors.secondary2} />
        )}
      </TouchableOpacity>
    )}
  </View>
);

export default function Profile() {
  // Parts of the name may be missing, hence the fallbacks in the first row: the template string
  // would print the word undefined otherwise.
  const user = useUser();
  const texts = Strings.screens.profile;
  return (
    <FeatureScreen slice={ProfileSlice} title={texts.title}>
      <ScrollView contentContainerStyle={styles.page}>
        <Row label={texts.hoTen} value={`${user.hoDem ?? ''} ${user.ten ?? ''}`} />
        <Row label={texts.maNS} value={user.maNS} />
        <Row label={texts.chucVu} value={user.tenChucVu} />
        <Row label={texts.donVi} value={user.tenDonVi} />
        <Row label={texts.soCMT} value={user.soCMT} />
        <Row label={texts.ngaySinh} value={user.ngaySinh} />
        <Row
          label={texts.phoneNumber}
          value={user.phoneNumber}
          change={{ title: texts.updatePhone, open: () => navigate('ChangePhone') }}
        />
        <Row
          label={texts.email}
          value={user.email}
          oneLine
          change={{
            title: Strings.screens.email.title,
            text: user.isConfirmEmail ? undefined : texts.verify,
            // That screen both changes and verifies the address, so one target serves the edit
            // icon of a confirmed email and the verify text of an unconfirmed one.
            open: () => navigate('ChangeEmail'),
          }}
        />
        <Row
          label={texts.password}
          change={{
            title: texts.updatePassword,
            text: Strings.common.buttonUpdate,
            open: () => navigate('ChangePassword'),
          }}
        />
      </ScrollView>
    </FeatureScreen>
  );
}

/**
 * The negative margin of change cancels the horizontal padding of row, so the two scaleSize(12)
 * values have to be changed together.
 */
const styles = StyleSheet.create({
  page: { gap: scaleSize(8), padding: scaleSize(12) },
  row: {
    alignItems: 'center',
    borderColor: AppColors.lightGrey,
    borderRadius: scaleSize(8),
    borderWidth: 1,
    columnGap: scaleSize(8),
    flexDirection: 'row',
    minHeight: scaleSize(48),
    paddingHorizontal: scaleSize(12),
  },
  text: AppTexts.body,
  label: { color: AppColors.deepGrey, width: 110 },
  value: { color: AppColors.primary, flex: 1, paddingVertical: scaleSize(8) },
  // As high as the row and out to its edge: easy to hit.
  change: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginRight: -scaleSize(12),
    paddingHorizontal: scaleSize(12),
  },
  changeText: { color: AppColors.secondary2 },
});
