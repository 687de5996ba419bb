import { Image, StyleSheet, Text, View } from 'react-native';

import { PictureCard } from '@/components/media/PictureCard';
import { QRPicture } from '@/components/media/QRPicture';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AppImages } from '@/config/AppImages';
import { FormScrollView } from '@/platform/keyboard';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { Section } from './Section';

/** Cards that users can share as a picture. */
export default function GalleryCards() {
  return (
    <FeatureScreen title="Cards">
      <FormScrollView contentContainerStyle={{ padding: AppMetrics.padding / 2 }}>
        <Section title="PictureCard">
          <PictureCard name="Thư mời TM-0021" style={styles.card}>
            <Image source={AppImages.appLogo} style={styles.logo} resizeMode="contain" alt="QELOffice" />
            <Text style={AppTexts.title}>THƯ MỜI</Text>
            <View style={styles.code}>
              <QRPicture text="TM-0021" side={scaleSize(150)} />
            </View>
            <Text style={AppTexts.heading}>Bà Nguyễn Thị Hường</Text>
            <Text style={AppTexts.note}>08:30 ngày 24/12/2026, phòng họp Sông Hậu</Text>
          </PictureCard>
        </Section>
      </FormScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: scaleSize(8) },
  logo: { height: scaleSize(60), width: scaleSize(160) },
  code: {
    borderColor: AppColors.secondary2,
    borderRadius: scaleSize(8),
    borderWidth: 2,
    padding: scaleSize(10),
  },
});
