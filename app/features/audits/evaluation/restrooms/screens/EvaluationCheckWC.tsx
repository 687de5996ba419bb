import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Row } from '@/components/rows/Row';
import { StateChip } from '@/components/rows/StateChip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { vs_getDS_KiemTra } from '../requests';
import { cardsOf, type DayCard } from '../results';
import { texts } from '../texts';
import type { WCUnit } from '../types';
import { UnitField } from '../UnitField';

const renderCard = ({ item }: { item: DayCard }) => {
  const { viTri_ID, ngayKiemTra } = item;
  return (
    <Row style={styles.card} onPress={() => navigate('NumberOfCheckView', { viTri_ID, ngayKiemTra })}>
      <Text style={AppTexts.heading}>{item.ten_KiemTra.toUpperCase()}</Text>
      <Text style={AppTexts.body}>{item.viTri_ThongTin}</Text>
      <Text style={AppTexts.note}>{ngayKiemTra}</Text>
      {item.checks.map(({ id_KiemTra, tenKT, lan_KiemTra, da_KT }) => (
        <View key={id_KiemTra} style={styles.check}>
          <Text style={styles.name}>{phrase`${tenKT} - Kiểm tra lần ${lan_KiemTra}`}</Text>
          <StateChip
            {...(da_KT === 0
              ? { name: 'Chưa kiểm tra', tone: 'waits' as const }
              : { name: 'Đã kiểm tra', tone: 'done' as const })}
          />
        </View>
      ))}
    </Row>
  );
};

/** The checks of a unit, by location and day. */
export default function EvaluationCheckWC() {
  const [unit, setUnit] = useState<WCUnit>();
  const checks = useFetch(vs_getDS_KiemTra(unit?.donViID ?? 0));
  const cards = useMemo(() => cardsOf(checks.data ?? []), [checks.data]);
  return (
    <FeatureScreen title={texts.checks}>
      <UnitField value={unit} onChange={setUnit} />
      <AppFlatList
        data={cards}
        renderItem={renderCard}
        keyExtractor={({ key }) => key}
        dataSource={checks}
        // Without a unit nothing is found.
        emptyText={unit ? undefined : 'Chọn đơn vị để xem các lần kiểm tra'}
        flatListProps={{ contentContainerStyle: styles.list }}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  list: { padding: scaleSize(10) },
  card: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.lineDivider,
    borderRadius: scaleSize(8),
    borderWidth: 1,
    padding: scaleSize(12),
    rowGap: scaleSize(4),
  },
  check: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row' },
  name: { ...AppTexts.body, flex: 1 },
});
