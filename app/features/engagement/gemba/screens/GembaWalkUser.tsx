import { useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { useParams } from '@/navigation/useParams';
import { phrase } from '@/utils/phrase';

import { HandlingTable } from '../HandlingTable';
import { getPersonalReport } from '../requests';
import { progressTabs } from '../rules';

/** What one employee had to handle in a week or year. */
export default function GembaWalkUser() {
  const { maNS_ID, hoTen, tenDonVi, week, year } = useParams<'GembaWalkUser'>();
  const [processed, setProcessed] = useState(0);
  const handling = useFetch(getPersonalReport(maNS_ID, week, year));
  const entries = (handling.data ?? []).filter(({ trangThaiXuLy }) => Number(trangThaiXuLy) === processed);
  return (
    <FeatureScreen title={phrase`${hoTen} - ${tenDonVi}`}>
      <SegmentedHeader listItem={progressTabs} value={processed} onSelectedItem={setProcessed} />
      <HandlingTable entries={entries} of={handling} />
    </FeatureScreen>
  );
}
