/*
 * Shows a branch's findings for one period, grouped by creator and split into two tabs by
 * progress. The period, branch and kind come from the route and determine the request. Switching
 * tabs only filters the findings already fetched; reloading goes through the same fetch that feeds
 * the list.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { useParams } from '@/navigation/useParams';
import { AppTexts, scaleSize } from '@/theme';

import { GembaCreatorRow } from '../CreatorRow';
import { getListGembaReport } from '../requests';
import { byCreator, type GembaCreatorGroup, periodText, progressOf, progressTabs } from '../rules';
import { texts } from '../texts';
import { usePlaces } from '../usePlaces';

/** What was found in a branch in a week or year, by who found it. */
export default function GembaWalkBranch() {
  const { donVi, week, year, loaiGemba } = useParams<'GembaWalkBranch'>();
  // Holds a tab ID that is compared with `progressOf`: `trangThai` 1 gives 0 and `trangThai` 2
  // gives 1. A finding without a state gives `undefined` and so appears in neither tab.
  const [processed, setProcessed] = useState(0);
  const findings = useFetch(getListGembaReport(week, year, donVi.donViID, loaiGemba));
  const { placeOf } = usePlaces();
  // Filters before grouping, so a person whose findings are all in the other tab gets no empty row
  // here. Someone with findings in both tabs is listed in each, with just the matching ones.
  const groups = useMemo(
    () => byCreator((findings.data ?? []).filter(finding => progressOf(finding) === processed)),
    [findings.data, processed],
  );
  const renderGroup = useCallback(
    ({ item: { nguoiTao, data } }: { item: GembaCreatorGroup }) => (
      <GembaCreatorRow creator={nguoiTao} findings={data} placeOf={placeOf} />
    ),
    [placeOf],
  );
  return (
    <FeatureScreen title={`${texts.reportBranch} ${donVi.tenDonVi}`}>
      <Text style={styles.period}>{periodText(week, year)}</Text>
      <SegmentedHeader listItem={progressTabs} value={processed} onSelectedItem={setProcessed} />
      <AppFlatList
        data={groups}
        renderItem={renderGroup}
        keyExtractor={({ nguoiTao }) => String(nguoiTao.maNS_ID)}
        dataSource={findings}
        onRefresh={findings.reload}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  period: { ...AppTexts.strong, padding: scaleSize(8), textAlign: 'center' },
});
