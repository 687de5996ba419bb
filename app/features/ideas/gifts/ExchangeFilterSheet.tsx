/*
 * Lets the user narrow the exchange requests by period, unit and personnel code. `FilterSheet`
 * passes the values being edited and a `change` function to the render function, and each field
 * hands back just its own key. The unit field is rendered only for idea administrators.
 */
import type { ComponentProps } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { takenAsTyped } from '@/components/inputs/typing';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';

import { canAdminIdea } from '../permissions';
import { ALL_UNITS, useUnits } from '../units';
import { type ExchangeFilter, noFilter } from './rules';

/**
 * Fixes the generic sheet's value type to `ExchangeFilter`. The caller supplies the four picked
 * props, while `none` and the fields are set here.
 */
type Sheet = ComponentProps<typeof FilterSheet<ExchangeFilter>>;

/** Filter for the exchange requests. */
export function ExchangeFilterSheet(sheet: Pick<Sheet, 'visible' | 'onClose' | 'value' | 'onApply'>) {
  // The right that reveals the unit field is also passed to `useUnits`. While `units` is missing,
  // the field gets that missing value rather than a list holding nothing but `ALL_UNITS`.
  const { units, read } = useUnits(canAdminIdea());
  // An undefined `period` means any time, and the "unlimited" choice sets exactly that.
  return (
    <FilterSheet {...sheet} none={noFilter}>
      {({ period, donvi, maNS }, change) => (
        <>
          <PeriodField
            required
            kind="range"
            label="Thời gian"
            value={period}
            onChange={range => change({ period: range })}
            placeholder={Strings.common.all}
            unlimited={{ label: Strings.common.all, onPress: () => change({ period: undefined }) }}
          />
          {canAdminIdea() && (
            <ChoiceField
              required
              label="Đơn vị"
              items={units && [ALL_UNITS, ...units]}
              read={read}
              value={donvi}
              idOf={({ maDonVi }) => maDonVi}
              textOf={({ tenDonVi }) => tenDonVi}
              onChange={chosen => change({ donvi: chosen })}
            />
          )}
          <AppTextInput
            label="Mã nhân sự"
            inputProps={{ ...takenAsTyped, value: maNS, onChangeText: code => change({ maNS: code }) }}
          />
        </>
      )}
    </FilterSheet>
  );
}
