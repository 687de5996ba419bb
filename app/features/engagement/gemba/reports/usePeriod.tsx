import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceField } from '@/components/select/ChoiceField';
import { scaleSize } from '@/theme';

import { texts } from '../texts';
import { weekOf, weeksOf, WHOLE_YEAR } from '../weeks';

const YEARS = 5;

/** The week or year that a report is about, at first the present week, and the fields that change it. */
export function usePeriod() {
  const [now] = useState(() => weekOf(undefined));
  const [{ week, year }, setPeriod] = useState({ week: now.week, year: now.year });
  const weeks = useMemo(
    () => [
      { id: WHOLE_YEAR, name: 'Cả năm' },
      ...weeksOf(year, undefined).map(({ week: id, startWeek }) => ({
        id,
        name: `${id} (${startWeek.format('DD/MM')} - ${startWeek.add(6, 'day').format('DD/MM')})`,
      })),
    ],
    [year],
  );
  const years = Array.from({ length: YEARS }, (_, number) => now.year - number);
  const fields = (
    <View style={styles.fields}>
      <ChoiceField
        label={texts.week}
        items={weeks}
        chosenId={week}
        idOf={({ id }) => id}
        textOf={({ name }) => name}
        onChange={({ id }) => setPeriod({ week: id, year })}
        style={styles.week}
      />
      <ChoiceField
        label={texts.year}
        items={years}
        value={year}
        idOf={id => id}
        textOf={String}
        // The same number is another week there, or none yet.
        onChange={next => setPeriod({ week: next === now.year ? now.week : WHOLE_YEAR, year: next })}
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
