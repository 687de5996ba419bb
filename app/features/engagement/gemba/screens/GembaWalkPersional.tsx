import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';

import { Findings } from '../CreatorRow';
import { HandlingTable } from '../HandlingTable';
import { getOwnFindings, getOwnHandling } from '../requests';
import { inWeeks } from '../rules';
import { texts } from '../texts';
import { unitName, usePlaces } from '../usePlaces';
import { weekOf } from '../weeks';

const ENTERED = 1;
const PROCESSED = 3;

const filters = [texts.entered, texts.notProcess, texts.processed].map((name, place) => ({
  id: place + 1,
  name: name.toUpperCase(),
}));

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
  const findings = useReply(getOwnFindings(weekOf(undefined).year));
  const { lstDonVi } = usePlaces();
  return (
    <ReplyScroll of={findings}>
      {found =>
        found.length ? (
          inWeeks(found).map(({ key, title, data }) => (
            <View key={key} style={[commonStyles.card, styles.week]}>
              <Text style={styles.title}>{title}</Text>
              <Findings
                findings={data}
                placeOf={({ donViID }) => unitName(lstDonVi, donViID)}
                onPress={({ id }) => id > 0 && navigate('GembaWalkDetail', { id })}
              />
            </View>
          ))
        ) : (
          <Text style={styles.empty}>Bạn chưa ghi nhận gemba nào</Text>
        )
      }
    </ReplyScroll>
  );
}

function Handling({ processed }: { processed: boolean }) {
  const handling = useReply(getOwnHandling(weekOf(undefined).year));
  const entries = (handling.reply ?? []).filter(({ trangThaiXuLy }) => trangThaiXuLy === processed);
  return <HandlingTable entries={entries} of={handling} />;
}

const styles = StyleSheet.create({
  week: { margin: scaleSize(8), padding: 0 },
  title: { ...AppTexts.strong, backgroundColor: AppColors.lightBlue1, padding: scaleSize(8) },
  empty: { ...AppTexts.aside, padding: scaleSize(24), textAlign: 'center' },
});
