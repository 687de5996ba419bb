import { useCallback, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { FoldingSections } from '@/components/lists/FoldingSections';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';

import { SpreadingCard } from '../spreading/SpreadingCard';
import { daysOf, isSought, type LayOfDay } from './days';
import { type CheckKind, hasFailed } from './kinds';

const MOMENT = 'YYYY-MM-DD HH:mm:ss';
const first = dayjs('2000-02-01');
const last = dayjs('2200-06-30');

interface Props {
  kind: CheckKind;
  /** Only lays in this state. */
  iTrangThai: number;
  search: string;
}

export function LaysOfMonth({ kind, iTrangThai, search }: Props) {
  const [month, setMonth] = useDay();
  const lays = useFetch(
    kind.askLays({
      iTrangThai,
      startDate: month.startOf('month').format(MOMENT),
      endDate: month.endOf('month').format(MOMENT),
    }),
  );
  const days = useMemo(
    () => daysOf((lays.data ?? []).filter(lay => isSought(lay, search))),
    [lays.data, search],
  );
  const renderLay = useCallback(
    ({ item: { lay, heading } }: { item: LayOfDay }) => (
      <View style={styles.lay}>
        {heading !== undefined && <Text style={styles.heading}>{heading}</Text>}
        <View>
          <SpreadingCard item={lay} onPress={() => navigate(kind.detail, { spreading: lay, iTrangThai })} />
          {hasFailed(kind, lay) && <Text style={styles.fault}>LỖI</Text>}
        </View>
      </View>
    ),
    [kind, iTrangThai],
  );
  return (
    <>
      <PeriodField
        required
        kind="month"
        label="Chọn tháng trải"
        value={month}
        min={first}
        max={last}
        onChange={setMonth}
      />
      <FoldingSections
        sections={days}
        search={search}
        remembers
        renderItem={renderLay}
        keyExtractor={({ lay }) => String(lay.idThuTuTrai)}
        dataSource={lays}
      />
    </>
  );
}

const styles = StyleSheet.create({
  lay: { paddingHorizontal: scaleSize(10), paddingTop: scaleSize(12), rowGap: scaleSize(10) },
  heading: AppTexts.strong,
  fault: {
    ...font(12, 'bold', AppColors.yellow),
    backgroundColor: AppColors.danger,
    borderRadius: scaleSize(4),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
    position: 'absolute',
    right: scaleSize(10),
    top: -scaleSize(12),
  },
});
