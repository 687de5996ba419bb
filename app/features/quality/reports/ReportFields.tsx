import { PeriodField } from '@/components/dates/PeriodField';
import { type FetchResult, useFetch } from '@/components/hooks/useFetch';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import dayjs from '@/utils/dates';

import { namedStations } from '../qcLine/config';
import { getDSCumInEndLine } from '../qcLine/requests';
import type { CumKCS } from '../qcLine/types';
import { DAY, kinds } from '../types';
import type { ReportChoice } from './types';

/** From Monday on. */
export const thisWeek = (): ReportChoice => ({
  fromDate: dayjs().startOf('isoWeek').format(DAY),
  toDate: dayjs().format(DAY),
  type: null,
  cumKCS: null,
});

/** Where garments are inspected. */
export const useStations = () => useFetch(getDSCumInEndLine(), { reloads: false });

const BOTH = -1;

interface Props {
  stations: FetchResult<CumKCS[]>;
  value: ReportChoice;
  onChange: (choice: ReportChoice) => void;
}

/** Filters for reports on the lines. Pressing the selected station again selects all stations. */
export function ReportFields({ stations, value, onChange }: Props) {
  const { fromDate, toDate, type, cumKCS } = value;
  return (
    <>
      <PeriodField
        required
        kind="range"
        label="Thời gian"
        value={{ from: dayjs(fromDate, DAY), to: dayjs(toDate, DAY) }}
        onChange={({ from, to }) =>
          onChange({ ...value, fromDate: from.format(DAY), toDate: to.format(DAY) })
        }
        max="today"
      />
      <SegmentedHeader
        listItem={[{ id: BOTH, name: Strings.common.all }, ...kinds]}
        value={type ?? BOTH}
        onSelectedItem={id => onChange({ ...value, type: id === BOTH ? null : id })}
      />
      <ChoiceChips
        inLine
        label="Vị trí kiểm"
        read={stations}
        entries={namedStations(stations.data)}
        isChosen={id => id === cumKCS}
        onPress={id => onChange({ ...value, cumKCS: id === cumKCS ? null : id })}
      />
    </>
  );
}
