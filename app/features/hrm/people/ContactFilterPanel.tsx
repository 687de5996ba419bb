/*
 * Draws the form in which the directory's filter is set. `FilterSheet` hands the form a filter to
 * show and a `change` function, and each field sends back just the part it edits. The finished
 * filter leaves through `onApply`, and `validateFilter` checks its years. Units come from a read
 * that the parent owns, while the choice of sexes is fixed here.
 */
import { StyleSheet, View } from 'react-native';

import type { FetchResult } from '@/components/hooks/useFetch';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { NumberField } from '@/components/inputs/NumberField';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { scaleSize } from '@/theme';
import { toggled } from '@/utils/common';
import replaceChiNhanh from '@/utils/shorteners';

import { type ContactFilter, noFilter, validateFilter } from './contacts';

interface Props {
  visible: boolean;
  onClose: () => void;
  value: ContactFilter;
  onApply: (filter: ContactFilter) => void;
  units: FetchResult<{ maDonVi: string; tenChiNhanh: string }[]>;
}

/**
 * Chips are told apart by text ids, but the filter holds booleans. `id === 'true'` converts them,
 * so 'true' must stay the id of men, as in `ContactQuery`.
 */
const sexes = [
  { id: 'true', name: 'Nam' },
  { id: 'false', name: 'Nữ' },
];

/** Narrows the directory by unit, sex and year of birth. */
export function ContactFilterPanel({ units, ...sheet }: Props) {
  // `dataYear` is nested, so both year fields spread the old range before they set their own end;
  // without that, typing the last year would drop the first. Ticking both sexes is allowed and
  // limits nothing: `contactQuery` sends a sex only when exactly one is ticked. Until the units
  // are read, their chips get an empty list.
  return (
    <FilterSheet {...sheet} none={noFilter} validate={validateFilter}>
      {({ lstDonVi, listSex, dataYear }, change) => (
        <View style={styles.fields}>
          <ChoiceChips
            label="Đơn vị"
            read={units}
            several
            entries={(units.data ?? []).map(({ maDonVi, tenChiNhanh }) => ({
              id: maDonVi,
              name: replaceChiNhanh(tenChiNhanh),
            }))}
            isChosen={code => lstDonVi.includes(code)}
            onPress={code => change({ lstDonVi: toggled(lstDonVi, code) })}
          />
          <ChoiceChips
            label="Giới tính"
            several
            entries={sexes}
            isChosen={id => listSex.includes(id === 'true')}
            onPress={id => change({ listSex: toggled(listSex, id === 'true') })}
          />
          <View style={styles.years}>
            <NumberField
              label="Sinh từ năm"
              whole
              placeholder="1975"
              value={dataYear.from}
              onChange={from => change({ dataYear: { ...dataYear, from } })}
              style={styles.year}
            />
            <NumberField
              label="Đến năm"
              whole
              placeholder="2005"
              value={dataYear.to}
              onChange={to => change({ dataYear: { ...dataYear, to } })}
              style={styles.year}
            />
          </View>
        </View>
      )}
    </FilterSheet>
  );
}

const styles = StyleSheet.create({
  fields: { rowGap: scaleSize(18) },
  years: { columnGap: scaleSize(12), flexDirection: 'row' },
  year: { flex: 1 },
});
