import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useUser } from '@/store/hooks';
import dayjs from '@/utils/dates';

import { CalendarDetailForm } from '../CalendarDetailForm';
import { canChange } from '../days';
import { EntryView } from '../EntryView';
import { getCalendarDetail, getLatestDetail } from '../requests';
import { CalendarDetailSlice } from '../slice';
import type { CalendarEntry } from '../types';

/** Returns to the week list without reloading it, as the entry was only viewed. */
const backToList = () => navigate('Home', { screen: 'Calendar', params: { cancelLoad: true } });

const isAsListed = (listed: CalendarEntry, latest: CalendarEntry) =>
  (['tieuDe', 'thoiGianBatDau', 'thoiGianKetThuc'] as const).every(field => listed[field] === latest[field]);

/** An entry of the calendar: a new one, the user's own to change, or another's to look at. */
export default function CalendarDetail() {
  const { calendar, notiData, pDate, listNavigation } = useParams<'CalendarDetail'>() ?? {};
  const { userID } = useUser();
  // Not every reply says where the entry was made.
  const isOwn = (held: CalendarEntry) => canChange({ ...held, source: held.source ?? 'mobile' }, userID);
  const question = () => {
    if (!calendar) return notiData && getCalendarDetail(Number(notiData.id));
    return calendar.id && !isOwn(calendar) ? getLatestDetail(calendar.id) : undefined;
  };
  const told = useFetch(question(), { reloads: false });
  const entry = told.data ?? calendar;
  /** The list is stale: the entry has changed or no longer exists. */
  const isOutdated =
    told.state === 'failed' || Boolean(calendar && told.data && !isAsListed(calendar, told.data));
  const onBack = listNavigation && !isOutdated ? backToList : undefined;

  if (entry ? isOwn(entry) : !notiData)
    return (
      <CalendarDetailForm
        // A notification may lead from one entry to another.
        key={entry?.id ?? entry?.localID ?? pDate}
        entry={entry}
        from={pDate === undefined ? undefined : dayjs(pDate)}
        onBack={onBack}
      />
    );
  return (
    <FeatureScreen slice={CalendarDetailSlice} title={Strings.screens.calendar.details} onBack={onBack}>
      {entry ? <EntryView entry={entry} /> : <FetchedScroll dataSource={told}>{() => null}</FetchedScroll>}
    </FeatureScreen>
  );
}
