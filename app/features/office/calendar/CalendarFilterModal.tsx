import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import type { Loadable } from '@/components/hooks/useLoad';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { CheckRow } from '@/components/rows/CheckRow';
import { RadioRow } from '@/components/rows/RadioRow';
import { ChoiceField } from '@/components/select/ChoiceField';
import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';
import { Strings } from '@/i18n';
import { commonStyles, scaleSize } from '@/theme';

import { PositionsPicker } from './PositionsPicker';
import { dayOf } from './split';
import type { CalendarFilter, DonViItem, PositionItem } from './types';

/** Positions are missing where nothing was changed about them. */
export type FilterDraft = CalendarFilter & { positions?: PositionItem[] };

interface Props {
  visible: boolean;
  filter: CalendarFilter;
  units: DonViItem[];
  positions: PositionItem[];
  /** Load states of units and positions. */
  read: { units: Loadable; positions: Loadable };
  onApply: (filter: FilterDraft) => void;
  onClose: () => void;
}

const FORMAT = 'DD/MM/YYYY';
const ALL: DonViItem = { donViID: 0, tenDonVi: 'Tất cả đơn vị' };

const orders = [
  { showType: 2, title: 'Theo chức vụ' },
  { showType: 1, title: 'Theo phòng ban' },
];

const followedText = (positions: PositionItem[]) => {
  if (!positions.length) return Strings.common.notKnown;
  const followed = positions.filter(({ isTheoDoi }) => isTheoDoi).length;
  return followed === positions.length || !followed ? 'Tất cả' : `${followed}/${positions.length}`;
};

/** What the calendar lists: the period, whose entries, and in which order. */
export function CalendarFilterModal({ filter, units, positions, read, ...sheet }: Props) {
  const picker = useRef<Pick<SelectHandle, 'showModal'>>(null);
  const { timeRange } = Strings.screens.calendar.filter;
  return (
    <FilterSheet<FilterDraft> {...sheet} value={filter}>
      {(draft, change) => (
        <>
          <PeriodField
            required
            kind="range"
            label=""
            title={timeRange}
            value={{ from: dayOf(draft.from), to: dayOf(draft.to) }}
            onChange={({ from, to }) => change({ from: from.format(FORMAT), to: to.format(FORMAT) })}
            style={styles.field}
          />
          <CheckRow title="Chỉ lịch của tôi" checked={draft.self} onChange={self => change({ self })} />
          {!draft.self && (
            <>
              <CheckRow
                title="Hiện cả người chưa có lịch"
                checked={draft.showBlank}
                onChange={showBlank => change({ showBlank, showBlankOnly: false })}
              />
              <CheckRow
                title="Chỉ người chưa có lịch"
                checked={draft.showBlankOnly}
                onChange={showBlankOnly => change({ showBlankOnly, showBlank: false })}
              />
              <ChoiceField
                required
                label="Đơn vị"
                items={[ALL, ...units]}
                read={read.units}
                chosenId={draft.donvi ?? ALL.donViID}
                idOf={({ donViID }) => donViID}
                textOf={({ tenDonVi }) => tenDonVi}
                onChange={({ donViID }) => change({ donvi: donViID || null })}
                style={styles.field}
              />
              <SelectField
                label="Chức vụ theo dõi"
                value={followedText(draft.positions ?? positions)}
                onPress={() => picker.current?.showModal()}
                style={styles.field}
              />
              <PositionsPicker
                ref={picker}
                positions={draft.positions ?? positions}
                read={read.positions}
                onConfirm={chosen => change({ positions: chosen })}
              />
              <Text style={[commonStyles.label, styles.order]}>Sắp xếp</Text>
              <View style={styles.orders} role="radiogroup" aria-label="Sắp xếp">
                {orders.map(({ showType, title }) => (
                  <RadioRow
                    key={showType}
                    title={title}
                    isSelected={draft.showType === showType}
                    onPress={() => change({ showType })}
                  />
                ))}
              </View>
            </>
          )}
        </>
      )}
    </FilterSheet>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: scaleSize(8) },
  order: { marginTop: scaleSize(6) },
  orders: { columnGap: scaleSize(24), flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(12) },
});
