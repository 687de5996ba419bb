/*
 * Draws an invitation as a centred card: logo, title, a framed QR code, the guest's name and up to
 * five lines of details. The QR code holds just `id_GiayMoi` as text, and the same number goes
 * into the name given to `PictureCard`. Lines that come out as '' are skipped, so a missing
 * inviter leaves no bare "Người mời:" label. Phone and email share one line: with only one of them
 * there is no dot, and with neither the line disappears. The lines keep fixed positions, which is
 * why their index can serve as key.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { PictureCard } from '@/components/media/PictureCard';
import { QRPicture } from '@/components/media/QRPicture';
import { AppImages } from '@/config/AppImages';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { MOMENT } from './rules';
import type { InvitationDetail } from './types';

/** The invitation that the guests receive, to be scanned at the gate. */
export const InvitationCard = ({ invitation }: { invitation: NonNullable<InvitationDetail['result']> }) => (
  <PictureCard name={`Thư mời ${invitation.id_GiayMoi}`} style={styles.card}>
    <Image source={AppImages.appLogo} style={styles.logo} resizeMode="contain" alt="" />
    <Text style={styles.title}>THƯ MỜI</Text>
    <View style={styles.frame}>
      <QRPicture text={String(invitation.id_GiayMoi)} side={scaleSize(150)} />
    </View>
    <Text style={styles.guest}>{invitation.nguoiDaiDien}</Text>
    {[
      invitation.tenDonVi,
      formatDate(invitation.thoiGian, MOMENT),
      invitation.diaDiem,
      invitation.hoTen_NguoiLap && phrase`Người mời: ${invitation.hoTen_NguoiLap}`,
      [invitation.soDienThoai, invitation.email].filter(Boolean).join(' · '),
    ].map(
      (line, index) =>
        line !== '' && (
          <Text key={index} style={styles.line}>
            {line}
          </Text>
        ),
    )}
  </PictureCard>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    borderColor: AppColors.lineDivider,
    borderWidth: 1,
    gap: scaleSize(6),
  },
  logo: { height: scaleSize(40), width: scaleSize(120) },
  title: AppTexts.title,
  frame: {
    borderColor: AppColors.secondary2,
    borderRadius: scaleSize(8),
    borderWidth: 2,
    padding: scaleSize(12),
  },
  guest: { ...AppTexts.heading, textAlign: 'center' },
  line: { ...AppTexts.body, textAlign: 'center' },
});
