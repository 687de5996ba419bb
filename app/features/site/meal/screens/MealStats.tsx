import { useMemo, useState } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import { useParams } from '@/navigation/useParams';
import dayjs from '@/utils/dates';

import { KitchenPicker } from '../KitchenPicker';
import { headHeightOf, menuColumns, rowColor } from '../menuColumns';
import { getMealRegister, getReportPhongBan } from '../requests';
import { type MenuRow, portionsOf, statRows } from '../rules';
import { texts } from '../texts';
import type { MealEmployeeItem } from '../types';
import { useKitchen } from '../useKitchen';

interface Unfolded {
  /** Kitchen and day that the employees were requested for. */
  question: string;
  phongBanID: number;
  employees: MealEmployeeItem[];
}

const signOf = ({ phongBanID, maNS }: MenuRow, unfolded: Unfolded | undefined) => {
  if (phongBanID === undefined) return maNS ? '      ' : '';
  return phongBanID === unfolded?.phongBanID ? '▾ ' : '▸ ';
};

/** How much of each menu the kitchen has to cook, and for whom. */
export default function MealStats() {
  const { date, donViID } = useParams<'MealStats'>();
  const kitchen = useKitchen(donViID);
  const { id } = kitchen;
  const [shown, setShown] = useState(() => dayjs(date));
  const ngay = shown.format('DD/MM/YYYY');
  const day = useFetch(id === undefined ? undefined : getMealRegister(id, ngay));
  const [held, setHeld] = useState<Unfolded>();
  const unfolded = held?.question === day.requestKey ? held : undefined;
  const ask = useLoadOnDemand();
  const { data, requestKey } = day;

  const rows = useMemo(() => statRows(data?.report ?? [], unfolded), [data, unfolded]);
  const columns = useMemo(() => {
    const press = ({ phongBanID }: MenuRow) => {
      if (phongBanID === undefined || id === undefined) return undefined;
      return () => {
        if (phongBanID === unfolded?.phongBanID) return setHeld(undefined);
        void ask(
          getReportPhongBan(id, ngay, phongBanID, employees =>
            setHeld({ question: requestKey, phongBanID, employees }),
          ),
        );
      };
    };
    const names: WideColumn<MenuRow> = {
      title: 'ĐƠN VỊ/PHÒNG BAN',
      width: 44,
      total: 'TỔNG',
      text: row => signOf(row, unfolded) + row.name,
    };
    const menus = menuColumns(data?.menus ?? [], 56, menu => portionsOf(data?.report ?? [], menu));
    return [names, ...menus].map(column => ({ ...column, press }));
  }, [data, requestKey, unfolded, id, ngay, ask]);
  return (
    <FeatureScreen title={texts.report} about={ngay}>
      <KitchenPicker kitchen={kitchen} />
      <PeriodField required kind="day" label="Ngày" value={shown} onChange={setShown} />
      <WideTable
        columns={columns}
        rows={rows}
        rowHeight={44}
        headHeight={headHeightOf(data?.menus ?? [])}
        rowColor={rowColor}
        sumsOnTop
        dataSource={day}
        onRefresh={day.reload}
        saysLoading
        {...(day.state === 'loaded' && { emptyText: data ? 'Chưa có ai đăng ký' : texts.mealNotFound })}
      />
    </FeatureScreen>
  );
}
