/*
 * Shows the units' figures for one customer or for all of them, once filters have been applied.
 * The screen opens with its filter sheet up and a hint behind it; applying the sheet stores the
 * filter and starts the read. The sheet works on a draft, so changes in it ask for nothing until
 * then.
 */
import { useState } from 'react';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';

import { AboutLine } from '../AboutLine';
import { aboutOf } from '../choice';
import { ReportFields, thisWeek, useStations } from '../ReportFields';
import { getDSKhachHang, getTongHopAll } from '../requests';
import { QCLineAllSlice } from '../slice';
import { ofUnits, SummaryReport } from '../SummaryReport';

/**
 * Marks the choice of all customers in the list and in the filter; the request gets null in its
 * place.
 */
const everybody = Strings.common.all;

/** How well the units sew for a customer. */
export default function QCLineAll() {
  const [filter, setFilter] = useTodayDefaults(() => ({ ...thisWeek(), khachHang: everybody }));
  // Starts open, as there is no report to see yet.
  const [filters, setFilters] = useState(true);
  // Never goes back to false, so reopening the sheet later leaves the last report in place.
  const [isAsked, setIsAsked] = useState(false);
  // Keeps the filter of the first render, since `useState` ignores later values. The customers are
  // thus read for the starting period only, not again whenever other dates are applied.
  const [first] = useState(filter);
  const customers = useFetch(getDSKhachHang(first.fromDate, first.toDate), { reloads: false });
  const { fromDate, toDate, type, cumKCS, khachHang } = filter;
  const summaries = useFetch(
    isAsked
      ? getTongHopAll(fromDate, toDate, type, cumKCS, khachHang === everybody ? null : khachHang)
      : undefined,
  );
  const stations = useStations();
  return (
    <FeatureScreen
      slice={QCLineAllSlice}
      title={Strings.screens.quality.inEndLineGeneral}
      right={<FilterIconButton onPress={() => setFilters(true)} />}
    >
      {isAsked ? (
        <>
          <AboutLine text={aboutOf(filter, stations.data, khachHang)} />
          <SummaryReport {...ofUnits} summaries={summaries} />
        </>
      ) : (
        <EmptyState text="Chọn bộ lọc để xem báo cáo" />
      )}
      <FilterSheet
        visible={filters}
        onClose={() => setFilters(false)}
        value={filter}
        onApply={chosen => {
          // The filter is set before the flag, so that the first report is asked for with the
          // chosen values and not with the defaults.
          setFilter(chosen);
          setIsAsked(true);
        }}
      >
        {(draft, change) => (
          <>
            <ChoiceField
              required
              label="Khách hàng"
              items={[everybody, ...(customers.data ?? [])]}
              read={customers}
              value={draft.khachHang}
              idOf={name => name}
              textOf={name => name}
              onChange={chosen => change({ khachHang: chosen })}
            />
            <ReportFields stations={stations} value={draft} onChange={change} />
          </>
        )}
      </FilterSheet>
    </FeatureScreen>
  );
}
