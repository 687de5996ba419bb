/*
 * Turns calendar rows into sections by performer, each holding one group per day. Rows are first
 * cut into daily pieces, then grouped by the performer's title, and each performer's free days are
 * filled with placeholder pieces. Sorting comes before grouping by day, so pieces and fillers run
 * in order of time.
 */
import dayjs from '@/utils/dates';
import { sectionsBy } from '@/utils/sectionsBy';

import { dayOf, morning, splitCalendarEntry, titleOf } from '../calendar/split';
import type { CalendarEntry, CalendarFilter } from '../calendar/types';

/**
 * A calendar entry limited to one day. The _Show times are those of the piece, while the inherited
 * times come from the entry that was split.
 */
interface Piece extends CalendarEntry {
  thoiGianBatDau_Show: number;
  thoiGianKetThuc_Show?: number | null;
}

/**
 * Serves both as the title of a day and as the key that matches pieces to days, so both sides must
 * use the same format.
 */
const KEY = 'DD/MM/YYYY';

/** The calendar's rows by performer and day: a piece for each day, and a filler for a day with nothing. */
export function prepareTodoDays(
  rows: readonly CalendarEntry[] | null | undefined,
  filter: Pick<CalendarFilter, 'from' | 'to'>,
) {
  const [from, to] = [dayOf(filter.from), dayOf(filter.to)];
  // Id 0 marks a filler in the output, so incoming rows with that id are dropped. The others are
  // split under id 1 and then get their own id back.
  const pieces = (rows ?? [])
    .filter(({ id }) => id !== 0)
    .flatMap(row =>
      // Rows the server doesn't know yet are split like any other.
      splitCalendarEntry({ ...row, id: 1 }, from, to).map(
        ({ thoiGianBatDau_HienThi, thoiGianKetThuc_HienThi, ...piece }): Piece => ({
          ...piece,
          id: row.id,
          thoiGianBatDau_Show: Number(thoiGianBatDau_HienThi),
          thoiGianKetThuc_Show: thoiGianKetThuc_HienThi as number | null,
        }),
      ),
    );
  const dayOfPiece = ({ thoiGianBatDau_Show }: Piece) => dayjs(thoiGianBatDau_Show).format(KEY);
  // The last day is not included: from 2 March to 5 March, at the same hour, the difference is 3
  // and the days are 2, 3 and 4 March. A reversed range gives no days.
  const days = Array.from({ length: Math.max(to.diff(from, 'day'), 0) }, (_, place) =>
    from.add(place, 'day'),
  );

  return sectionsBy(pieces, ({ userThucHien }) => userThucHien && titleOf(userThucHien)).map(
    ({ title, data }) => {
      // Needs at least one piece in the section. Fillers copy the people from it, so a performer
      // without any piece gets no section at all.
      const [{ userThucHien, userCreate }] = data;
      const taken = new Set(data.map(dayOfPiece));
      const fillers = days
        .filter(day => !taken.has(day.format(KEY)))
        .map((day): Piece => {
          const start = morning(day).valueOf();
          return {
            ...{ id: 0, idLich: 0, userThucHien, userCreate },
            ...{ thoiGianBatDau: start, thoiGianBatDau_Show: start },
          };
        });
      const inOrder = [...data, ...fillers].sort((a, b) => a.thoiGianBatDau_Show - b.thoiGianBatDau_Show);
      return {
        title: title.toUpperCase(),
        data: sectionsBy(inOrder, dayOfPiece).map(({ title: day, data: value }) => ({
          title: day,
          value,
          userThucHien: value[0].userThucHien,
          userCreate: value[0].userCreate,
        })),
      };
    },
  );
}
