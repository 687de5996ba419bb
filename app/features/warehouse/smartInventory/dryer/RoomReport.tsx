import type { ComponentProps, ReactNode } from 'react';

import { type FetchAction, type FetchResult, useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { DataTable } from '@/components/tables/DataTable';
import { AppColors } from '@/theme';

import { RoomField, useDryerRoom } from './rooms';
import type { PhongSayItem } from './types';

/** Loads a report on the chosen room; nothing is loaded until a room is chosen. */
export function useRoomReport<R>(ask: (id_PhongSay: number) => FetchAction<R>) {
  const { room, choose, ready } = useDryerRoom();
  const report: FetchResult<R> = useFetch(room && ask(room.id_PhongSay));
  return {
    room,
    report,
    field: <RoomField value={room} onChange={choose} />,
    toChoose: ready && 'Chọn phòng sấy để xem báo cáo',
  };
}

interface Props<R, Row> extends Pick<ComponentProps<typeof DataTable<Row>>, 'columns' | 'rowColor' | 'idOf'> {
  title: string;
  ask: (id_PhongSay: number) => FetchAction<R>;
  rowsOf: (reply: NonNullable<R>) => readonly Row[];
  /** Totals of the rows that match the search, by column. */
  totalOf: (rows: readonly Row[]) => ReactNode[];
  onRowPress?: (row: Row, room: PhongSayItem) => void;
}

/** Table of the goods in a room, with a search by item code. */
export function RoomTable<R, Row extends { maHang: string }>({
  title,
  ask,
  rowsOf,
  totalOf,
  onRowPress,
  ...table
}: Props<R, Row>) {
  const { search, props } = useSearch('submit');
  const { room, report, field, toChoose } = useRoomReport(ask);
  const all = report.data && rowsOf(report.data);
  const rows = all?.filter(({ maHang }) => maHang.toLowerCase().includes(search.toLowerCase()));
  /** No search field if the response lacks all item codes, as a search would find nothing. */
  const needSearch = !all?.length || all.some(({ maHang }) => maHang);
  return (
    <FeatureScreen
      header={
        <SearchHeader
          title={title}
          goBack={useWayBack()}
          {...props}
          needSearch={needSearch}
          placeHolder="Tìm kiếm theo mã hàng"
        />
      }
    >
      {field}
      <DataTable<Row>
        {...table}
        rows={rows}
        textSize={13}
        total={rows && totalOf(rows)}
        totalColor={AppColors.accent_winform}
        onRowPress={onRowPress && room && (row => onRowPress(row, room))}
        dataSource={report}
        onRefresh={report.reload}
        toChoose={toChoose}
      />
    </FeatureScreen>
  );
}
