/*
 * Shows the planned visits of one check point on one day and lets an authorised user approve a
 * missed one. The visits are fetched by point, area and day from the route params. Pressing a
 * missed visit runs the checks and the confirmation in `approve`, then sends the visit; the reply
 * takes the place of the fetched list.
 */
import { StyleSheet, Text } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useIsBlocked } from '@/components/unsaved/stale';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { PatrolPointCard } from '../PatrolPointCard';
import { canApprovePatrol } from '../permissions';
import { getPatrolFollowDetail, postPatrolFollowDetail } from '../requests';
import { approvedTime, isThisMonth, stateOf } from '../rules';
import { AdminPatrolSlice } from '../slice';
import type { PlannedVisit } from '../types';

/**
 * All rows share one point, so the planned time is what tells them apart.
 */
const idOf = ({ id_Diem, mocTG }: PlannedVisit) => `${id_Diem} ${mocTG}`;

/** The visits of a check point on one day. One that was missed can be approved in the guard's place. */
export default function FollowDetail() {
  const { id_Diem, id_KhuVuc, ngay, tenDiem, tenKhuVuc } = useParams<'FollowDetail'>();
  // With the name of the area, as each area has, for example, a main gate.
  const place = phrase`${tenDiem} · ${tenKhuVuc}`;
  const texts = Strings.screens.smartGuard;
  const visits = useFetch(getPatrolFollowDetail({ id_Diem, id_KhuVuc, ngay }));
  // States depend on the current time. Rendering again each minute lets a visit of 14:00 turn from
  // due to missed, and so become pressable, from 14:11 on.
  useMinuteTick();
  const isOutdated = useIsBlocked();

  // The right is checked before the dialog, so that nobody confirms something they may not do. The
  // month is checked after it, against the time at which the user has answered.
  const approve = async ({ mocTG, id_MaNS, hoTen }: PlannedVisit) => {
    const showError = (text1: string) => AppGlobals.showToast({ type: 'error', text1 });
    if (!canApprovePatrol()) return showError(texts.permissionError);
    const time = formatDate(mocTG, 'HH:mm DD/MM/YYYY');
    if (
      !(await dialogs.ask(
        texts.deNghiTitle.toUpperCase(),
        phrase`${texts.deNghiDescription}\n${place}\n${time} · ${hoTen}`,
      ))
    )
      return;
    if (!isThisMonth(mocTG)) return showError(texts.editError);
    // The recorded time is drawn at random near the plan: for 14:00 it lies between 13:51 and
    // 14:10. It is drawn once for each approval, after the confirmation.
    const visit = {
      date: ngay,
      maNS_ID: id_MaNS,
      id_Diem,
      id_KhuVuc,
      thoiGian: approvedTime(mocTG),
      loai: 0,
    } as const;
    dispatch(
      postPatrolFollowDetail(visit, reply => {
        // Shows the approved visit without another read.
        visits.change(() => reply);
        AppGlobals.showToast({ type: 'success', text1: texts.deNghiTitle });
      }),
    );
  };
  return (
    <FeatureScreen
      slice={AdminPatrolSlice}
      title={texts.patrolDetail}
      about={`${place} ${formatDate(ngay, 'DD/MM/YYYY')}`}
    >
      <Text style={styles.place}>
        {place}
        {'\n'}
        {formatDate(ngay, 'DD/MM/YYYY')}
      </Text>
      <AppFlatList
        data={visits.data?.result}
        keyExtractor={idOf}
        renderItem={({ item }) => {
          // Visits that are done, due or still to come get no handler. While the screen is blocked
          // as outdated, missed ones get none either.
          const press = stateOf(item) === 'missed' && !isOutdated ? () => void approve(item) : undefined;
          return <PatrolPointCard point={item} onPress={press} />;
        }}
        flatListProps={{ contentContainerStyle: styles.list }}
        dataSource={visits}
        onRefresh={visits.reload}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  place: { ...AppTexts.heading, padding: scaleSize(10), textAlign: 'center' },
  list: { padding: scaleSize(8) },
});
