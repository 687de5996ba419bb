import { useMemo } from 'react';

import { ButtonActionF5 } from '@/components/buttons/headerButtons';
import type { ColumnFigure } from '@/components/charts/figure';
import { FigureChart } from '@/components/charts/FigureChart';
import { type FetchResult } from '@/components/hooks/useFetch';
import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { AppColors } from '@/theme';

import { rateFigure, type RateLine, type Rates, rateText } from './rates';
import { type RatesProps, RatesScreen } from './RatesScreen';
import type { AuditRates } from './types';

interface Props extends RatesProps {
  exportExcel: (tuThang: string, denThang: string) => AppAction;
  figureOf?: (rates: Rates) => ColumnFigure;
}

/** How the branches did, month by month. */
export const RateReport = ({ exportExcel, figureOf = rateFigure, ...range }: Props) => (
  <RatesScreen
    {...range}
    right={(tuThang, denThang) => (
      <ButtonActionF5 iconName="file-excel" onPress={() => dispatch(exportExcel(tuThang, denThang))} />
    )}
  >
    {(of, rates, months) => <Report dataSource={of} rates={rates} months={months} figureOf={figureOf} />}
  </RatesScreen>
);

interface ReportProps extends Required<Pick<Props, 'figureOf'>> {
  dataSource: FetchResult<AuditRates>;
  rates: Rates;
  months: string[];
}

function Report({ dataSource, rates, months, figureOf }: ReportProps) {
  const columns = useMemo((): WideColumn<RateLine>[] => {
    const { lines: branches, average } = rates;
    const overall = (rate: number) => (branches.length ? rateText(rate) : undefined);
    return [
      {
        title: 'CHI NHÁNH',
        width: 30,
        text: ({ tenTat }) => tenTat,
        total: branches.length ? average.tenTat : undefined,
        bold: true,
      },
      {
        title: 'TH',
        width: 18,
        align: 'right',
        bold: true,
        total: overall(average.total),
        text: ({ total }) => rateText(total),
      },
      ...months.map((month, index): WideColumn<RateLine> => ({
        title: month.slice(0, 2),
        width: 17,
        align: 'right',
        text: line => rateText(line.months[index]),
        total: overall(average.months[index]),
      })),
    ];
  }, [rates, months]);
  const { lines } = rates;
  return (
    <WideTable columns={columns} stay={2} rows={lines} headColor={AppColors.section} dataSource={dataSource}>
      {lines.length > 0 && <FigureChart figure={figureOf(rates)} />}
    </WideTable>
  );
}
