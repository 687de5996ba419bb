import { emptySign } from '@/components/lists/parts';
import { FeatureScreen } from '@/components/screens/FeatureScreen';

import { texts } from '../texts';

/** Says that the report is still to come. */
export default function TechnologyReport() {
  return <FeatureScreen title={texts.operations}>{emptySign('Đang xây dựng ...')}</FeatureScreen>;
}
