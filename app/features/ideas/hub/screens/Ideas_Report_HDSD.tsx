import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { EnvConfig } from '@/config/EnvConfig';
import { PdfView } from '@/platform/pdf';
import { commonStyles } from '@/theme';

export default function IdeasGuide() {
  return (
    <FeatureScreen title="Hướng dẫn sử dụng">
      <PdfView uri={EnvConfig.IDEAS_GUIDE_URL} style={commonStyles.flex} />
    </FeatureScreen>
  );
}
