import { ScrollView, StyleSheet, View } from 'react-native';

import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { QRPicture } from '@/components/media/QRPicture';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { AppColors, scaleSize } from '@/theme';

import { labelRows } from '../label';
import { getSHUQRCodeDetail } from '../requests';

/** Shows the data behind the company's own label on a carton. */
export default function SHUQrCodeDetail() {
  const { qrCode } = useParams<'SHUQrCodeDetail'>();
  const { data } = useFetch(getSHUQRCodeDetail(qrCode), { reloads: false });
  return (
    <FeatureScreen title="Thông tin SHU Nội bộ">
      <ScrollView>
        {qrCode !== '' && (
          <View style={styles.code}>
            <QRPicture text={qrCode} side={scaleSize(100)} color={AppColors.green} level="Q" />
          </View>
        )}
        <RecordRows rows={labelRows(data ?? {})} />
      </ScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  code: { alignItems: 'center', padding: scaleSize(14) },
});
