import { EmptySign } from '@/components/lists/EmptySign';
import { FeatureScreen } from '@/components/screens/FeatureScreen';

import { texts } from '../texts';

/** Says that the report is still to come. */
export default function TechnologyReport() {
  return (
    <FeatureScreen title={texts.operations}>
      <EmptySign text="Đang xây dựng ..." />
    </FeatureScreen>
  );
}
