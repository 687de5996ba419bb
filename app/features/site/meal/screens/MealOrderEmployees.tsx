import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CheckRow } from '@/components/rows/CheckRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { WideTable } from '@/components/tables/WideTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { useUser } from '@/store/hooks';
import { scaleSize } from '@/theme';

import { headHeightOf, menuColumns, rowColor } from '../menuColumns';
import { type EmployeeFilter, employeeFilters, employeeRows, type MenuRow } from '../rules';
import { texts } from '../texts';

const filters = (['all', 'notRegisted', 'doNotEat', 'eat'] as const).map(id => ({
  id,
  name: texts.filter[id],
}));

/** Who eats what, as it was when the screen was opened. */
export default function MealOrderEmployees() {
  const { menus, employees } = useParams<'MealOrderEmployees'>();
  const { phongBanID } = useUser();
  const [filter, setFilter] = useState<EmployeeFilter>('all');
  const [ofAll, setOfAll] = useState(false);
  const rows = useMemo(
    () =>
      employeeRows(
        employees
          .filter(employeeFilters[filter])
          .filter(employee => ofAll || String(employee.phongBanID ?? '') === String(phongBanID ?? '')),
      ),
    [employees, filter, ofAll, phongBanID],
  );
  const columns = useMemo(
    () => [
      {
        title: 'NHÂN VIÊN',
        width: 44,
        text: ({ name, maNS }: MenuRow) => (maNS ? `${name}\n${maNS}` : name),
      },
      ...menuColumns(menus, 56),
    ],
    [menus],
  );
  return (
    <FeatureScreen title={texts.order}>
      <CheckRow title={texts.filter.allBranch} checked={ofAll} onChange={setOfAll} style={styles.all} />
      <SegmentedHeader listItem={filters} value={filter} onSelectedItem={setFilter} />
      <WideTable
        columns={columns}
        rows={rows}
        rowHeight={44}
        headHeight={headHeightOf(menus)}
        rowColor={rowColor}
        emptyText={Strings.common.emptyList}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ all: { marginHorizontal: scaleSize(10) } });
