/*
 * Shows a fixed message that the page is under construction, and reads no data.
 */
import { EmptyState } from '@/components/placeholders/EmptyState';
import { FeatureScreen } from '@/components/screens/FeatureScreen';

import { texts } from '../texts';

/** Placeholder: the report isn't built yet. */
export default function TechnologyReport() {
  return (
    <FeatureScreen title={texts.operations}>
      <EmptyState text="Đang xây dựng ..." />
    </FeatureScreen>
  );
}
