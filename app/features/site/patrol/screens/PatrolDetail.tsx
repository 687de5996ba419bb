/*
 * Shows one planned visit and records it when the guard scans the code of the check point. The
 * visit arrives as a navigation parameter, but the copy in the store replaces it as soon as the
 * day's record holds one. A scan goes through visit, which checks the code, then the time, and
 * then posts. Once the point has an id_DuLieu it counts as recorded: its photos are fetched and
 * the scan button is disabled.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { PhotoField } from '@/components/photos/PhotoField';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { ScanQRPopup } from '@/components/scan/ScanQRPopup';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';

import { postPatrolCalendar, readPatrolDay } from '../actions';
import { PatrolPointCard } from '../PatrolPointCard';
import { getPatrolCalendarDetail } from '../requests';
import { isCodeOf, isSameVisit, patrolDay, stateOf, TOLERANCE, written } from '../rules';
import { PatrolCalendarSlice } from '../slice';
import { useGuard } from '../useGuard';
import { useRoundRead } from '../useRoundRead';

/** To prove a visit, the guard scans the code on the wall around the planned time. */
export default function PatrolDetail() {
  useMinuteTick();
  const opened = useParams<'PatrolDetail'>();
  const texts = Strings.screens.smartGuard;
  // Taken from the planned moment, not from now, so that a visit of another day is looked up,
  // reloaded and posted under its own patrol day.
  const date = patrolDay(opened.mocTG);
  const round = { date, ...useGuard() };
  // Undefined while the store has nothing for this day; the visit passed by navigation is then
  // used instead.
  const day = useAppSelector(state => state.PatrolCalendarReducer.calendar[date]);
  // The current version of the visit, which may have been recorded since the screen was opened.
  const point = day?.find(held => isSameVisit(held, opened)) ?? opened;
  const { id_DuLieu } = point;
  // There is no record to ask about before the visit is made, so no request is given until
  // id_DuLieu is there.
  const photos = useFetch(id_DuLieu ? getPatrolCalendarDetail(id_DuLieu) : undefined);
  const [scanning, setScanning] = useState(false);
  // A visit that got no response may have been saved anyway: reloads the day, so that it isn't recorded twice.
  useRoundRead(readPatrolDay(round));
  const leave = useCloseScreen();

  const showError = (text1: string) => AppGlobals.showToast({ type: 'error', text1, visibilityTime: 6000 });
  // Closes the scanner first, whatever the outcome, so that the messages aren't hidden behind it
  // and another attempt starts from the button. The code is checked before the time: a wrong code
  // at the wrong time is reported as a wrong code.
  const visit = (code: string) => {
    setScanning(false);
    if (!isCodeOf(point, code)) return showError(texts.qrCodeError);
    // Taken once, so that the moment that passed the check is the same one that is sent as
    // thoiGian.
    const now = dayjs();
    if (stateOf(point, now) !== 'due') return showError('Thời gian tuần tra chưa chính xác');
    dispatch(
      postPatrolCalendar({ ...round, id_Diem: point.id_Diem, thoiGian: written(now), loai: 0 }, () => {
        // Runs as the callback of the post, so the screen stays open while the visit is being
        // sent.
        AppGlobals.showToast({ type: 'success', text1: texts.visitStored });
        leave();
      }),
    );
  };
  const state = stateOf(point);
  // The scan times are shown for a visit that is due, or that comes later in the current patrol
  // day. For a visit of a coming day they are left out, as they give no date.
  const isAhead = state === 'due' || (state === 'later' && date === patrolDay());
  // Formats the planned time shifted by some minutes. If mocTG were at 10:00 and TOLERANCE were
  // 15, the text would run from 09:45 to 10:15.
  const timeAt = (minutes: number) => dayjs(point.mocTG).add(minutes, 'minute').format('HH:mm');
  return (
    <FeatureScreen slice={PatrolCalendarSlice} title={texts.patrolDetail} about={point.tenDiem}>
      <ScrollView contentContainerStyle={styles.page}>
        <Text style={AppTexts.heading} role="heading">
          {formatDate(date, 'DD/MM, dddd')}
        </Text>
        <PatrolPointCard point={point} />
        {isAhead && (
          <Text style={styles.times}>
            Quét mã QR tại điểm từ {timeAt(-TOLERANCE)} đến {timeAt(TOLERANCE)}
          </Text>
        )}
        <LoadingOrRetry dataSource={photos} label="Ảnh" />
        <PhotoField
          photos={(photos.data?.result ?? []).map(({ hinhAnh, tenHinhAnh }, id) => ({
            id,
            name: tenHinhAnh,
            saved: true,
            uri: `data:image/jpeg;base64,${hinhAnh}`,
          }))}
        />
      </ScrollView>
      <ButtonBar
        buttons={[
          {
            label: 'Quét QRCode',
            disabled: !!id_DuLieu,
            waits: true,
            // Opens the scanner even outside the permitted time; visit does the time check after
            // the scan.
            onPress: () => setScanning(true),
          },
        ]}
      />
      <ScanQRPopup isShow={scanning} onClose={() => setScanning(false)} onScanned={({ qr }) => visit(qr)} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { padding: scaleSize(10), rowGap: scaleSize(10) },
  times: { ...AppTexts.heading, textAlign: 'center' },
});
