import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { useToday } from '@/components/hooks/useToday';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';

import { Findings } from '../CreatorRow';
import { HandlingTable } from '../HandlingTable';
import { getOwnFindings, getOwnHandling } from '../requests';
import { inWeeks } from '../rules';
import { texts } from '../texts';
import { usePlaces } from '../usePlaces';
import { weekOf } from '../weeks';

const ENTERED = 1;
const PROCESSED = 3;

const filters = [texts.entered, texts.notProcess, texts.processed].map((name, index) => ({
  id: index + 1,
  name: name.toUpperCase(),
}));

const noGap = () => null;

/** What the user has found, and what he has to handle. */
export default function GembaWalkPersional() {
  const [filter, setFilter] = useState(ENTERED);
  return (
    <FeatureScreen title={texts.personal}>
      <SegmentedHeader listItem={filters} value={filter} onSelectedItem={setFilter} />
      {filter === ENTERED ? <Entered /> : <Handling processed={filter === PROCESSED} />}
    </FeatureScreen>
  );
}

function Entered() {
  const today = useToday();
  const findings = useFetch(getOwnFindings(weekOf(today).year));
  const { placeOf } = usePlaces();
  const weeks = useMemo(() => inWeeks(findings.data ?? []), [findings.data]);
  const renderWeek = useCallback(
    ({ item: { title, data } }: { item: (typeof weeks)[number] }) => (
      <View style={[commonStyles.card, styles.week]}>
        <Text style={styles.title}>{title}</Text>
        <Findings findings={data} placeOf={placeOf} />
      </View>
    ),
    [placeOf],
  );
  return (
    <AppFlatList
      data={weeks}
      renderItem={renderWeek}
      keyExtractor={({ key }) => key}
      renderItemSeparator={noGap}
      dataSource={findings}
      onRefresh={findings.reload}
    />
  );
}

function Handling({ processed }: { processed: boolean }) {
  const today = useToday();
  const handling = useFetch(getOwnHandling(weekOf(today).year));
  const entries = (handling.data ?? []).filter(({ trangThaiXuLy }) => trangThaiXuLy === processed);
  return <HandlingTable entries={entries} of={handling} />;
}

const styles = StyleSheet.create({
  week: { margin: scaleSize(8), padding: 0 },
  title: { ...AppTexts.strong, backgroundColor: AppColors.lightBlue1, padding: scaleSize(8) },
});
