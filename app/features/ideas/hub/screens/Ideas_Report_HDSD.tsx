/*
 * Shows the user guide as a PDF from the configured address. The file object is built once, so
 * renders pass the same one.
 */
import { PdfFile } from '@/components/files/PdfFile';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { EnvConfig } from '@/config/EnvConfig';
import { commonStyles } from '@/theme';

const guide = { uri: EnvConfig.IDEAS_GUIDE_URL };

export default function IdeasGuide() {
  return (
    <FeatureScreen title="Hướng dẫn sử dụng">
      <PdfFile file={guide} style={commonStyles.flex} />
    </FeatureScreen>
  );
}
