import { StyleSheet, Text } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import type { FetchResult } from '@/components/hooks/useFetch';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { SearchableSelect } from '@/components/select/SearchableSelect';
import { Strings } from '@/i18n';
import { AppColors, commonStyles, scaleSize } from '@/theme';
import dayjs, { parseDate } from '@/utils/dates';

import type { DonViItem, OTListFilter } from './types';

const ALL: DonViItem = { donViID: 0, tenDonVi: 'TẤT CẢ' };
const FORMAT = 'DD/MM/YYYY';

interface Props {
  visible: boolean;
  filter: OTListFilter;
  units: FetchResult<DonViItem[]>;
  onApply: (filter: OTListFilter) => void;
  onClose: () => void;
}

/** Chooses period and unit. */
export function OTFilterSheet({ filter, units, ...sheet }: Props) {
  const offered = [ALL, ...(units.data ?? [])];
  const day = (text: string) => parseDate(text, FORMAT) ?? dayjs();
  return (
    <FilterSheet
      {...sheet}
      value={filter}
      title={Strings.screens.Approval.filter}
      titleColor={AppColors.red}
      titleStyle={styles.title}
    >
      {(draft, change) => (
        <>
          <Text style={commonStyles.label}>{Strings.common.time}</Text>
          <PeriodField
            required
            kind="range"
            label=""
            title={Strings.common.time}
            value={{ from: day(draft.fromDate), to: day(draft.toDate) }}
            onChange={({ from, to }) => change({ fromDate: from.format(FORMAT), toDate: to.format(FORMAT) })}
          />
          <Text style={commonStyles.label}>Đơn vị</Text>
          <SearchableSelect
            items={offered}
            read={units}
            selectedItems={offered.filter(({ donViID }) => donViID === (draft.donViID ?? ALL.donViID))}
            checkSelected={([held], { donViID }) => held?.donViID === donViID}
            renderItemText={({ tenDonVi }) => tenDonVi}
            searchLabel="Chọn đơn vị"
            // A unit, or "all", is always chosen: the placeholder appears only if its name isn't known.
            placeholder={Strings.common.notKnown}
            onSelected={(_, { donViID }) => change({ donViID: donViID || null })}
            style={styles.unit}
          />
        </>
      )}
    </FilterSheet>
  );
}

const styles = StyleSheet.create({
  title: { color: AppColors.blackMVA },
  unit: { alignItems: 'center', minHeight: scaleSize(42) },
});
