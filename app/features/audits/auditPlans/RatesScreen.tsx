import { type ReactNode, useMemo, useState } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { type FetchAction, type FetchResult, useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SelectField } from '@/components/select/SelectField';
import { Strings } from '@/i18n';
import dayjs from '@/utils/dates';

import { MONTH, monthBounds, type Months, monthsOf, type RangeRate, type Rates, ratesOf } from './rates';
import type { AuditRates } from './types';

export interface RatesProps {
  title: string;
  read: (tuThang: string, denThang: string) => FetchAction<AuditRates>;
  rangeRate: RangeRate;
}

interface Props extends RatesProps {
  right?: (tuThang: string, denThang: string) => ReactNode;
  children: (of: FetchResult<AuditRates>, rates: Rates, months: string[]) => ReactNode;
}

const none: AuditRates = { ds_donvi: [], ds_diem: [] };

const thisMonth = (): Months => ({ from: dayjs(), to: dayjs() });

/** Rates over a range of months, initially the current one. Never shows the rates of another range. */
export function RatesScreen({ title, read, rangeRate, right, children }: Props) {
  const [range, setRange] = useTodayDefaults(thisMonth);
  const [open, setOpen] = useState(false);
  const [tuThang, denThang] = [range.from, range.to].map(month => month.format(MONTH));
  const rates = useFetch(read(tuThang, denThang));
  const { data = none } = rates;
  const shown = useMemo(() => {
    const months = monthsOf(range);
    return { months, rates: ratesOf(data, months, rangeRate) };
  }, [range, data, rangeRate]);
  const texts = Strings.screens.iqa;
  return (
    <FeatureScreen title={title} right={right?.(tuThang, denThang)}>
      <SelectField
        label="Tháng"
        value={tuThang === denThang ? tuThang : `${tuThang} - ${denThang}`}
        onPress={() => setOpen(true)}
      />
      {children(rates, shown.rates, shown.months)}
      <FilterSheet
        visible={open}
        onClose={() => setOpen(false)}
        title={texts.selectMonthRange}
        value={range}
        onApply={setRange}
        validate={({ from, to }) =>
          from.isAfter(to, 'month') ? 'Tháng bắt đầu sau tháng kết thúc' : undefined
        }
      >
        {({ from, to }, change) => (
          <>
            <PeriodField
              required
              kind="month"
              label={texts.fromMonth}
              value={from}
              onChange={month => change({ from: month })}
              {...monthBounds}
            />
            <PeriodField
              required
              kind="month"
              label={texts.toMonth}
              value={to}
              onChange={month => change({ to: month })}
              {...monthBounds}
            />
          </>
        )}
      </FilterSheet>
    </FeatureScreen>
  );
}
