/*
 * Lists measured garments for the query in the route params and unfolds one at a time to its
 * points out of tolerance. The response is first narrowed to one item code, if given, and then,
 * where the query names neither an inspector nor a department, put in order of teams with a
 * heading above each team. The table gets one flat list; `wrapRow` finds the places for the
 * headings.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { Mark } from '../../Mark';
import { checksByTeam } from '../checks';
import { OutOfTolerance } from '../OutOfTolerance';
import { loadQCMEData } from '../requests';
import type { MeasuredGarment } from '../types';

/**
 * The widths add up to 100, so a wider column needs a narrower one beside it.
 */
const columns: Column<MeasuredGarment>[] = [
  { title: 'THỜI GIAN', width: 23, text: ({ thoiGianTao }) => formatDate(thoiGianTao, 'HH:mm:ss') },
  { title: 'MÃ HÀNG', width: 27, text: ({ maHang }) => maHang },
  { title: 'MÀU', width: 24, text: ({ tenMau }) => tenMau },
  { title: 'CỠ', width: 14, align: 'center', text: ({ tenCo }) => tenCo },
  {
    title: 'TT',
    width: 12,
    align: 'center',
    text: ({ khongDat }) => (khongDat ? 'Không đạt' : 'Đạt'),
    element: ({ khongDat }) =>
      khongDat ? (
        <Mark icon="close" color={AppColors.red} label="Không đạt" />
      ) : (
        <Mark icon="checkmark" color={AppColors.green} label="Đạt" />
      ),
  },
];

/** The garments that were measured; each unfolds to the points that are out of tolerance. */
export default function QCMeasureError() {
  // `onDone` and `maHang` are taken out here, so neither reaches the back end with `query`.
  const { onDone, maHang, ...query } = useParams<'QCMeasureError'>();
  // Calls `onDone` on unmounting, so whichever way the user leaves.
  useEffect(() => onDone, [onDone]);
  const checks = useFetch(loadQCMEData(query));
  // Filtered here, as the back end filters only by `danChuyenID`, which may be unknown.
  const ofItem = checks.data?.filter(check => !maHang || check.maHang === maHang);
  const [open, setOpen] = useState<number>();
  // A row of the statistics screen passes its `phongBanID`, so its garments normally come as a
  // plain list in the order of the response.
  const ofAll = query.maNSID === undefined && query.phongBanID === undefined;
  const teams = ofAll ? checksByTeam(ofItem ?? []) : [];
  // Gives false for the closed rows, so `OutOfTolerance` is mounted for the open garment alone.
  const below = useCallback(
    ({ idKiem }: MeasuredGarment) => idKiem === open && <OutOfTolerance idKiem={idKiem} />,
    [open],
  );
  // Until data arrives the rows stay undefined instead of becoming an empty list, though `teams`
  // is already an empty array.
  return (
    <FeatureScreen title={Strings.screens.quality.loiKiemThongSo}>
      <DataTable
        columns={columns}
        rows={ofAll ? ofItem && teams.flatMap(({ data }) => data) : ofItem}
        idOf={({ idKiem }) => idKiem}
        textSize={13}
        onRefresh={checks.reload}
        dataSource={checks}
        onRowPress={({ idKiem }) => setOpen(idKiem === open ? undefined : idKiem)}
        renderBelow={below}
        wrapRow={(check, drawn) => {
          // Compares by identity: the rows are the very objects held in `teams`, and copying them
          // on the way to the table would lose the headings. With teams of 3 and 2 garments, the
          // headings stand above the first and the fourth row.
          const team = teams.find(({ data }) => data[0] === check);
          if (!team) return drawn;
          return (
            <>
              <Text style={styles.team} role="heading">
                {team.title.toUpperCase()}
              </Text>
              {drawn}
            </>
          );
        }}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  team: { ...AppTexts.strong, backgroundColor: AppColors.lightBlue1, padding: scaleSize(8) },
});
