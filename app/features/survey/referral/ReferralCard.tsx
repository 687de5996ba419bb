/*
 * Draws one referral of the list as a card with two touch areas. The left one shows the name in
 * capitals, the year of birth and who referred the person, and calls `onPress`. The right one
 * holds the phone number and opens a `tel:` link, so a tap on it doesn't open the referral. The
 * card keeps no state: what it shows comes from `referral`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { WholeText } from '@/components/texts/WholeText';
import { openLink } from '@/platform/links';
import { AppColors, AppMetrics, AppTexts, commonStyles, font, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import type { GTNSItem } from './types';

interface Props {
  referral: GTNSItem;
  onPress: () => void;
}

export function ReferralCard({ referral, onPress }: Props) {
  // A year of 0 or none is shown as an empty text: 1998 gives "1998", while 0 gives "" instead of
  // "0".
  const { hoTen, namSinh, soDienThoai, hoTen_NguoiGioiThieu, tenDonViCha_NguoiGioiThieu } = referral;
  // The phone area is left out when the number is empty, and the texts then take the whole width.
  return (
    <View style={[commonStyles.card, styles.card]}>
      <TouchableOpacity style={styles.texts} activeOpacity={0.6} onPress={onPress} role="button">
        <Text style={AppTexts.rowTitle} numberOfLines={3}>
          {hoTen.toUpperCase()}
        </Text>
        <Fact icon="calendar-outline" label="Năm sinh" value={String(namSinh || '')} />
        <Fact
          icon="map-outline"
          label="Giới thiệu"
          value={phrase`${hoTen_NguoiGioiThieu} - ${replaceChiNhanh(tenDonViCha_NguoiGioiThieu)}`}
        />
      </TouchableOpacity>
      {soDienThoai !== '' && (
        <TouchableOpacity
          style={styles.phone}
          onPress={() => openLink(`tel:${soDienThoai}`)}
          role="button"
          aria-label={`Gọi ${hoTen}: ${soDienThoai}`}
        >
          <Icon name="call" size={scaleSize(18)} color={AppColors.secondary2} />
          <WholeText style={styles.number}>{soDienThoai}</WholeText>
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * Label and value share one outer text, so they wrap together and are cut after two lines. With an
 * empty value the label still stands.
 */
const Fact = ({ icon, label, value }: Record<'icon' | 'label' | 'value', string>) => (
  <View style={styles.fact}>
    <Icon name={icon} size={scaleSize(14)} color={AppColors.greyMVA} />
    <Text style={[AppTexts.aside, styles.text]} numberOfLines={2}>
      <Text style={styles.label}>{label}: </Text>
      {value}
    </Text>
  </View>
);

/**
 * `texts` takes the width that `phone` leaves, which is at least 60% of the row.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', marginHorizontal: scaleSize(10) },
  texts: { flex: 1, padding: scaleSize(10), rowGap: scaleSize(4) },
  fact: { alignItems: 'center', columnGap: scaleSize(6), flexDirection: 'row' },
  text: { flex: 1 },
  label: font(12, 'bold'),
  phone: {
    alignItems: 'center',
    justifyContent: 'center',
    // Some users enter two phone numbers, or a word next to the number.
    maxWidth: '40%',
    minHeight: AppMetrics.thumb,
    minWidth: AppMetrics.thumb,
    paddingHorizontal: scaleSize(10),
    rowGap: scaleSize(2),
  },
  number: { ...AppTexts.link, maxWidth: '100%', textAlign: 'center' },
});
