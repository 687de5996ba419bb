/*
 * Shows the user's notifications in pages, grouped by day, with unread ones shaded and in bold.
 * The list reads the notification state from the store, and `usePagedList` gets the action that
 * asks for further pages. Tapping a row or the header button only dispatches an action; the rows
 * change once the saga has its answer and writes new items to the store. Both the day headings and
 * the times in the rows come from the one text `thoiGianTao`, parsed again for each use.
 */
import { useMemo } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { usePagedList } from '@/components/lists/usePagedList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppFonts, AppMetrics, AppTexts, scaleSize } from '@/theme';
import { formatDate, parseDate } from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';
import { sectionsBy } from '@/utils/sectionsBy';

import { getListNotifications, setReadAllNotifications, setReadOneNotification } from '../actions';
import { routeNotificationItem } from '../routing';
import { NotificationSlice } from '../slice';
import type { NotificationItem } from '../types';

/**
 * The format must match the back end's text, day before month: "05/03/2024 14:30" is 5 March,
 * shown under the key 2024-03-05 with the time 14:30.
 */
const createdAt = ({ thoiGianTao }: NotificationItem) => parseDate(thoiGianTao, 'DD/MM/YYYY HH:mm');

/**
 * Doesn't wait for the request that marks the item as read, so the screen opens without delay, and
 * opens even if that request fails. An item without `phanLoai` or `duLieu` is still marked, but
 * leads nowhere.
 */
function open(item: NotificationItem) {
  dispatch(setReadOneNotification(item.notification_id));
  routeNotificationItem(item);
}

function NotificationRow({ item }: { item: NotificationItem }) {
  const { daDoc, hinhAnh, tenNhom, noiDung } = item;
  const time = formatDate(createdAt(item), 'HH:mm');
  return (
    <TouchableOpacity
      activeOpacity={1}
      onPress={() => open(item)}
      style={[styles.row, !daDoc && styles.unread]}
      role="button"
      aria-label={[!daDoc && 'Chưa đọc', tenNhom, noiDung, time].filter(Boolean).join(', ')}
    >
      {!!hinhAnh && (
        <Image
          source={{ uri: fileUrl(hinhAnh) }}
          style={styles.picture}
          resizeMode="contain"
          resizeMethod="resize"
        />
      )}
      <View style={styles.texts}>
        <Text style={styles.group}>{tenNhom.toUpperCase()}</Text>
        <Text style={[styles.message, !daDoc && AppFonts.bold]}>{noiDung}</Text>
        <Text style={styles.time}>{time}</Text>
      </View>
    </TouchableOpacity>
  );
}

const renderRow = ({ item }: { item: NotificationItem }) => <NotificationRow item={item} />;
const renderGap = () => <View style={styles.gap} />;
/**
 * The list has no filter, so its query is always null and is ignored here. With `loadMore` the
 * saga asks for the page after the one held, otherwise for page 1.
 */
const ask = (_query: null, loadMore: boolean) => getListNotifications(loadMore);

function NotificationList() {
  // The store calls the rows `notifications`, while the paged list expects `results`; the other
  // paging fields pass through unchanged.
  const { notifications, ...held } = useAppSelector(state => state.NotificationReducer);
  const { data, ...list } = usePagedList({ ...held, results: notifications }, ask, null, {
    emptyText: Strings.screens.notification.empty,
  });
  // The key holds the year and the heading doesn't: 5 March 2023 and 5 March 2024 have different
  // keys under the same heading. Memoised on `data`, so that dates are parsed and grouped again
  // only when the rows change.
  const days = useMemo(
    () =>
      sectionsBy(
        data,
        item => formatDate(createdAt(item), 'YYYY-MM-DD'),
        item => formatDate(createdAt(item), 'DD MMMM').toUpperCase(),
      ),
    [data],
  );
  return (
    <AppSectionList
      {...list}
      data={days}
      renderItem={renderRow}
      keyExtractor={item => String(item.notification_id)}
      renderItemSeparator={renderGap}
      headerStyle={styles.header}
      titleSectionStyle={styles.day}
    />
  );
}

/** No loading overlay: the list has its own loading indicator, and the user can read on. */
export default function NotificationScreen() {
  return (
    <FeatureScreen
      slice={NotificationSlice}
      busy={false}
      title={Strings.screens.notification.label}
      right={
        <ButtonAction iconName="checkmark-done-outline" onPress={() => dispatch(setReadAllNotifications())} />
      }
    >
      <NotificationList />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: AppColors.white },
  day: AppTexts.heading,
  gap: { height: 5 },
  row: {
    backgroundColor: AppColors.white,
    flexDirection: 'row',
    gap: scaleSize(12),
    paddingHorizontal: AppMetrics.padding,
    paddingVertical: scaleSize(10),
  },
  unread: { backgroundColor: AppColors.grey1 },
  picture: { borderRadius: scaleSize(20), height: scaleSize(40), width: scaleSize(40) },
  texts: { flex: 1, gap: scaleSize(2) },
  group: AppTexts.strong,
  message: AppTexts.fine,
  time: { ...AppTexts.aside, textAlign: 'right' },
});
