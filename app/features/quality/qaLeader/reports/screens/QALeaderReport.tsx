/*
 * Shows the checks of one day and one branch, in a table for each branch name among the rows. Day
 * and branch live in a filter that is edited in a sheet: its draft reaches the filter when it is
 * applied, and a filter with a branch leads to a request. The rows are then split into sections,
 * and pressing one opens the team's day with the date, the team and both ids of the branch.
 */
import { useState } from 'react';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { PeriodField } from '@/components/dates/PeriodField';
import { useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { DataPlaceholder, EmptyState } from '@/components/placeholders/EmptyState';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { ChoiceField } from '@/components/select/ChoiceField';
import { navigate } from '@/navigation/NavigationService';
import dayjs, { type Day } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import { sectionsBy } from '@/utils/sectionsBy';
import replaceChiNhanh from '@/utils/shorteners';

import { onGetReportDonVi } from '../../requests';
import { QALeaderSlice } from '../../slice';
import type { CheckedUnit } from '../../types';
import { teamColumns } from '../columns';
import { ReportTable } from '../ReportTable';
import type { QALeaderReportRow } from '../types';
import { useBranches } from '../useBranches';

/**
 * The day is there from the start, while the unit decides whether a report is asked for.
 */
interface Filter {
  day: Day;
  /** Missing before the first choice. */
  unit?: CheckedUnit;
}

/**
 * Rows are grouped by the shortened name, so full names that shorten to the same text share a
 * table.
 */
const branchOf = ({ tenChiNhanh }: QALeaderReportRow) => replaceChiNhanh(tenChiNhanh);

/** How often the teams of a branch were checked on a day, and how often they should have been. */
export default function QALeaderReport() {
  // `own` stays undefined as long as the units hold no branch of the user.
  const { own, field } = useBranches();
  // Open at first, because the filter has no branch yet and there would be just a hint to see.
  const [choosing, setChoosing] = useState(true);
  // The user's own branch isn't part of the defaults: it is offered in the sheet and enters the
  // filter when that is applied.
  const [filter, setFilter] = useTodayDefaults<Filter>(() => ({ day: dayjs() }));
  const { day, unit } = filter;
  // One text for the request, the title area and the detail screen, so they can't name different
  // days.
  const date = day.format('YYYY-MM-DD');
  // The report is asked for with `donViID_Cha`. The detail screen gets that id as `donViID`, and
  // the unit's own `donViID` as `donViID_Office`.
  const report = useFetch(unit && onGetReportDonVi({ donViID: unit.donViID_Cha, date }));
  // The branch field shows `draft.unit ?? own`, so validation and applying must fall back to `own`
  // in the same way; otherwise a branch could be visible in the sheet and yet be refused or lost.
  // If `own` is branch 101 and the draft has no unit, the check passes and 101 is stored. Empty
  // results need their own placeholder, because no rows give no sections and so no table at all.
  return (
    <FeatureScreen
      slice={QALeaderSlice}
      title="Báo cáo QALeader"
      about={unit && phrase`${unit.tenDonVi} · ${date}`}
      right={<FilterIconButton onPress={() => setChoosing(true)} />}
    >
      {unit ? (
        <FetchedScroll dataSource={report}>
          {({ results }) =>
            results.length === 0 ? (
              <DataPlaceholder dataSource={report} />
            ) : (
              sectionsBy(results, branchOf).map(({ key, title, data }) => (
                <ReportTable
                  key={key}
                  heading={<InfoRow name={title} description={day.format('DD/MM/YYYY')} />}
                  columns={teamColumns}
                  rows={data}
                  onRowPress={({ phongBanId_NSTL: phongBanID, tenPhongBan }) =>
                    navigate('QALeaderReportDetail', {
                      data: {
                        date,
                        phongBanID,
                        donViID_Office: unit.donViID,
                        donViID: unit.donViID_Cha,
                      },
                      tenPhongBan,
                    })
                  }
                />
              ))
            )
          }
        </FetchedScroll>
      ) : (
        <EmptyState text="Chọn bộ lọc để xem báo cáo" />
      )}
      <FilterSheet<Filter>
        visible={choosing}
        onClose={() => setChoosing(false)}
        title="Bộ lọc tìm kiếm"
        value={filter}
        validate={draft => (draft.unit || own ? undefined : 'Bạn chưa chọn chi nhánh')}
        onApply={draft => setFilter({ ...draft, unit: draft.unit ?? own })}
      >
        {(draft, change) => (
          <>
            <PeriodField
              required
              kind="day"
              label="Ngày"
              value={draft.day}
              onChange={chosen => change({ day: chosen })}
              max="today"
            />
            <ChoiceField
              required
              {...field}
              value={draft.unit ?? own}
              onChange={chosen => change({ unit: chosen })}
            />
          </>
        )}
      </FilterSheet>
    </FeatureScreen>
  );
}
