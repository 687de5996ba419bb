/*
 * Shows the guard's round for the current patrol day, with a banner for the next check point and
 * tiles to the calendar and the problems. The points are read from the slice, not from the
 * request: `useRoundRead` has the round loaded, the sagas write it into the slice, and the
 * selector picks it up. A round persisted on the phone can therefore appear before the server
 * answers. Which point is next is worked out on each render.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { Icon } from '@/components/icons/Icon';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, font, inkOn, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { getPatrolCalendarToday } from '../actions';
import { PatrolPointCard } from '../PatrolPointCard';
import { nextPoint, patrolDay, stateOf } from '../rules';
import { PatrolCalendarSlice } from '../slice';
import type { PatrolPointItem } from '../types';
import { useGuard } from '../useGuard';
import { useRoundRead } from '../useRoundRead';

/**
 * `as const` keeps the screen names as literals, so that `navigate` can check them as routes.
 */
const listChucNang = [
  { icon: 'today-outline', color: AppColors.success, name: 'Lịch tuần tra', screen: 'PatrolCalendar' },
  { icon: 'ios-warning-outline', color: AppColors.yellow2, name: 'Vấn đề', screen: 'PatrolProblem' },
] as const;

/**
 * A point can occur several times in a round, so its id alone would give duplicate keys.
 */
const idOf = ({ id_Diem, mocTG }: PatrolPointItem) => `${id_Diem} ${mocTG}`;
/**
 * The item itself becomes the route params, so the detail screen starts from the visit as it is
 * shown here.
 */
const renderPoint = ({ item }: { item: PatrolPointItem }) => (
  <PatrolPointCard point={item} onPress={() => navigate('PatrolDetail', item)} />
);

/** The round of the current patrol day, with the next check point at the top. */
export default function HomeSmartGuard() {
  // The day, the next point and the states all depend on the clock; without the tick they would
  // stand still while the screen is left open.
  useMinuteTick();
  // At 02:00 on 2 March this is still 2026-03-01, so a night round isn't cut off at midnight. From
  // 07:00 it is the new day, which also changes the selected points and the request.
  const date = patrolDay();
  // Undefined as long as the slice has no entry for the day.
  const points = useAppSelector(state => state.PatrolCalendarReducer.calendar[date]);
  const reading = useRoundRead(getPatrolCalendarToday({ date, ...useGuard() }));
  // Takes missing points as an empty list. The first due point in list order wins, then the first
  // later one; if all are done or missed there is none, and the banner disappears.
  const next = nextPoint(points);
  return (
    <FeatureScreen slice={PatrolCalendarSlice} title="Tuần tra bảo vệ">
      {next && <NextPoint point={next} />}
      <AppFlatList
        data={points}
        renderItem={renderPoint}
        keyExtractor={idOf}
        flatListProps={{ contentContainerStyle: styles.list }}
        dataSource={{ data: points, ...reading }}
        saysLoading
      />
      <View style={styles.tiles}>
        {listChucNang.map(({ icon, color, name, screen }) => (
          <TouchableOpacity
            key={screen}
            style={[styles.tile, { backgroundColor: color }]}
            onPress={() => navigate(screen)}
            role="button"
            aria-label={name}
          >
            <Icon name={icon} size={scaleSize(32)} color={inkOn(color)} />
            <Text style={[styles.name, { color: inkOn(color) }]}>{name}</Text>
          </TouchableOpacity>
        ))}
      </View>
    </FeatureScreen>
  );
}

/**
 * Gets only points that `nextPoint` has chosen, so one that isn't due is still to come, never
 * missed or done.
 */
function NextPoint({ point }: { point: PatrolPointItem }) {
  // For a visit of 14:00 the banner is green from 13:49:01 until 14:10:59. A scan makes the point
  // done, and the banner moves on to another one.
  const isDue = stateOf(point) === 'due';
  return (
    <TouchableOpacity
      style={[styles.next, isDue && styles.due]}
      onPress={() => navigate('PatrolDetail', point)}
      role="button"
    >
      <View style={styles.texts}>
        <Text style={AppTexts.onColour}>{isDue ? 'Đến giờ tuần tra' : 'Điểm tiếp theo'}</Text>
        <Text style={styles.place}>{point.tenDiem}</Text>
      </View>
      <Text style={styles.time}>{formatDate(point.mocTG, 'HH:mm')}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  next: {
    alignItems: 'center',
    backgroundColor: AppColors.primary,
    columnGap: scaleSize(12),
    flexDirection: 'row',
    padding: scaleSize(14),
  },
  due: { backgroundColor: AppColors.green },
  texts: { flex: 1 },
  place: font(20, 'bold', AppColors.white),
  time: font(32, 'bold', AppColors.white),
  list: { padding: scaleSize(8) },
  tiles: { columnGap: scaleSize(10), flexDirection: 'row', padding: scaleSize(10) },
  tile: {
    alignItems: 'center',
    borderRadius: scaleSize(10),
    columnGap: scaleSize(8),
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    minHeight: scaleSize(60),
    padding: scaleSize(6),
  },
  name: { ...AppTexts.heading, flexShrink: 1 },
});
