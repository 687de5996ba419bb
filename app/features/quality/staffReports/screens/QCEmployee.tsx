/*
 * Shows the errors of a period by unit, and the staff of one unit once its row is pressed. A
 * single fetched report feeds both views, so opening a unit sends no request of its own. The
 * filter holds the dates as text and the kind of check; applying the sheet changes it, which
 * changes the arguments of the fetch. The chosen unit decides which view is drawn and what the
 * back button does: it first returns to the list of units.
 */
import { useState } from 'react';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { PeriodField } from '@/components/dates/PeriodField';
import { type FetchResult, useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { useTouchWhile } from '@/components/unsaved/unsavedTracker';
import { Strings } from '@/i18n';
import dayjs from '@/utils/dates';

import { AboutLine } from '../../reports/AboutLine';
import { aboutOf } from '../../reports/choice';
import { DAY, END_LINE, kinds } from '../../types';
import { type UnitErrors, unitRate, unitsOf } from '../employees';
import { getReportEmployeeData } from '../requests';
import type { EmployeeReport } from '../types';
import { UnitStaff } from '../UnitStaff';

const columns: Column<UnitErrors>[] = [
  { title: 'ĐƠN VỊ', width: 34, text: ({ tenDonVi }) => tenDonVi },
  { title: 'TỔNG KIỂM', width: 24, align: 'center', text: ({ tongKiem }) => tongKiem },
  { title: 'SỐ LỖI', width: 21, align: 'center', text: ({ tongLoi }) => tongLoi },
  { title: 'TỶ LỆ', width: 21, align: 'center', text: unitRate },
];

/**
 * What the report is asked for. The dates are text in the `DAY` format, as the request takes them,
 * so the period field has to parse them and format its answer back.
 */
interface Filter {
  fromDate: string;
  toDate: string;
  /**
   * `null` asks for both kinds of check; the chips show it as `BOTH`.
   */
  type: number | null;
}

/**
 * A function rather than a constant, so that the date is worked out when it is called and not once
 * when the module loads.
 */
const today = (): Filter => {
  const day = dayjs().format(DAY);
  return { fromDate: day, toDate: day, type: END_LINE };
};

/** In which units errors are made, by which teams and people. */
export default function QCEmployee() {
  const [filter, setFilter] = useTodayDefaults(today);
  // Whether the filter sheet is open; the filter itself is kept separately and changes only
  // through `onApply`.
  const [filters, setFilters] = useState(false);
  // The whole row is kept, not just its ID, because the header and the line about the report need
  // its name too. It stays as it was when pressed, even if the report is loaded again.
  const [unit, setUnit] = useState<UnitErrors>();
  useTouchWhile(unit !== undefined);
  const report = useFetch(getReportEmployeeData(filter.fromDate, filter.toDate, filter.type));
  return (
    <FeatureScreen
      title={Strings.screens.quality.reportEmployee}
      about={unit?.tenDonVi}
      onBack={unit && (() => setUnit(undefined))}
      right={<FilterIconButton onPress={() => setFilters(true)} />}
    >
      <AboutLine text={aboutOf(filter, undefined, unit?.tenDonVi)} />
      {unit ? (
        <UnitStaff key={unit.donViID} donViID={unit.donViID} report={report} />
      ) : (
        <Units report={report} onPress={setUnit} />
      )}
      <FilterSheet visible={filters} onClose={() => setFilters(false)} value={filter} onApply={setFilter}>
        {(draft, change) => (
          <>
            <PeriodField
              required
              kind="range"
              label={Strings.common.time}
              value={{ from: dayjs(draft.fromDate, DAY), to: dayjs(draft.toDate, DAY) }}
              onChange={({ from, to }) => change({ fromDate: from.format(DAY), toDate: to.format(DAY) })}
              max="today"
            />
            <ChoiceChips
              label={Strings.screens.quality.qcType}
              entries={[{ id: BOTH, name: Strings.common.all }, ...kinds]}
              isChosen={id => id === (draft.type ?? BOTH)}
              onPress={id => change({ type: id === BOTH ? null : id })}
            />
          </>
        )}
      </FilterSheet>
    </FeatureScreen>
  );
}

/**
 * Chips need an ID that can be compared, so -1 stands in for `null`: a draft type of `null` marks
 * the chip -1, and pressing that chip writes `null` back. It must differ from the IDs in `kinds`,
 * which are 0 and 1.
 */
const BOTH = -1;

/**
 * The list of units, summed up from the report on each render. Without data `rows` is undefined,
 * not an empty list, and `dataSource` gives the table the state of the fetch.
 */
const Units = ({
  report,
  onPress,
}: {
  report: FetchResult<EmployeeReport>;
  onPress: (unit: UnitErrors) => void;
}) => (
  <DataTable
    columns={columns}
    rows={report.data && unitsOf(report.data)}
    idOf={({ donViID }) => donViID}
    textSize={14}
    onRefresh={report.reload}
    dataSource={report}
    onRowPress={onPress}
  />
);
