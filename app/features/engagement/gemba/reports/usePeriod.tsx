import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDay } from '@/components/hooks/useDay';
import { ChoiceField } from '@/components/select/ChoiceField';
import { scaleSize } from '@/theme';

import { texts } from '../texts';
import { type GembaWeek, weekOf, weeksOf, WHOLE_YEAR } from '../weeks';

const YEARS = 5;

/** The week or year that a report is about, the present one until another is chosen, and the fields that change it. */
export function usePeriod() {
  const [today] = useDay();
  const now = weekOf(today);
  const [chosen, choose] = useState<Pick<GembaWeek, 'week' | 'year'>>();
  const { week, year } = chosen ?? now;
  const weeks = useMemo(
    () => [
      { id: WHOLE_YEAR, name: 'Cả năm' },
      ...weeksOf(year, today).map(({ week: id, startWeek }) => ({
        id,
        name: `${id} (${startWeek.format('DD/MM')} - ${startWeek.add(6, 'day').format('DD/MM')})`,
      })),
    ],
    [year, today],
  );
  const years = Array.from({ length: YEARS }, (_, number) => now.year - number);
  const fields = (
    <View style={styles.fields}>
      <ChoiceField
        required
        label={texts.week}
        items={weeks}
        chosenId={week}
        idOf={({ id }) => id}
        textOf={({ name }) => name}
        onChange={({ id }) => choose({ week: id, year })}
        style={styles.week}
      />
      <ChoiceField
        required
        label={texts.year}
        items={years}
        value={year}
        idOf={id => id}
        textOf={String}
        // Drops the chosen week: in another year, the same number is a different week or one that hasn't begun.
        onChange={next => choose(next === now.year ? undefined : { week: WHOLE_YEAR, year: next })}
        style={styles.year}
      />
    </View>
  );
  return [{ week, year }, fields] as const;
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', gap: scaleSize(6), paddingHorizontal: scaleSize(8) },
  week: { flex: 3, marginHorizontal: 0 },
  year: { flex: 2, marginHorizontal: 0 },
});
