import { StyleSheet, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { type FetchResult } from '@/components/hooks/useFetch';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { DataTable } from '@/components/tables/DataTable';
import { AppColors, scaleSize } from '@/theme';

import { sharesFigure, summaryColumns } from './summary';
import type { ErrorShare, QCSummary, QCUnitSummary } from './types';

interface Props<Row extends QCSummary> {
  /** Title of the first column. */
  title: string;
  nameOf: (row: Row) => string;
  idOf: (row: Row) => string | number;
  summaries: FetchResult<Row[]>;
  errors?: FetchResult<ErrorShare[]>;
  onRowPress?: (row: Row) => void;
}

/** For reports whose rows are units. */
export const ofUnits = {
  title: 'CN',
  nameOf: ({ tenDonVi }: QCUnitSummary) => tenDonVi,
  idOf: ({ donViID, tenDonVi }: QCUnitSummary) => donViID || tenDonVi,
};

/** What was inspected, place by place, and which errors were found most. */
export const SummaryReport = <Row extends QCSummary>({
  title,
  nameOf,
  summaries,
  errors,
  ...rows
}: Props<Row>) => {
  const reload = () => {
    summaries.reload();
    errors?.reload();
  };
  return (
    <FetchedScroll dataSource={{ ...summaries, reload }}>
      {reply => (
        <>
          <DataTable
            columns={summaryColumns(title, nameOf)}
            rows={reply}
            headColor={AppColors.section}
            headTextColor={AppColors.black}
            textSize={11}
            dataSource={summaries}
            {...rows}
          />
          {errors && (
            <View style={styles.errors}>
              <FigureChart figure={sharesFigure(errors.data ?? [])} dataSource={errors} emptyText="" />
            </View>
          )}
        </>
      )}
    </FetchedScroll>
  );
};

const styles = StyleSheet.create({ errors: { padding: scaleSize(12) } });
