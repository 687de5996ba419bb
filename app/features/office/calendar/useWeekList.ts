import { type NavigationProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { isFirstPageEnough, type RequestTime } from '@/components/hooks/loadState';
import { requestTime } from '@/components/hooks/useLoad';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useReloadListener } from '@/components/hooks/useReloadListener';
import { useFormerPages } from '@/components/lists/useFormerPages';
import { useAppSelector } from '@/store/hooks';

import { getListCalendarsV2 } from './actions';

/** The params of the tab. */
interface Params {
  /** Skips the next reload, as the user returns from an entry that was only viewed. */
  cancelLoad?: boolean;
}

/** Loads the week list whenever the tab comes to the front or is searched for something else. */
export function useWeekList(search: string) {
  const { requesting, calendar, calendars, filter, offline } = useAppSelector(state => state.CalendarReducer);
  const navigation = useNavigation<NavigationProp<{ Calendar: Params }>>();
  const { cancelLoad } = (useRoute().params ?? {}) as Params;
  const focused = useIsFocused();
  const ask = useLoadOnDemand(focused);
  const [loaded, setLoaded] = useState<boolean>();
  const [running, setRunning] = useState(0);
  // The slice's flag is cleared just before a reload has ended, and the next page would still cancel it then.
  const isBusy = requesting || running > 0;

  const readOn = () => ask(getListCalendarsV2(true, search));
  const canReadOn = focused && !offline;
  const former = useFormerPages(
    { results: calendars, page: calendar.page, next: calendar.next, requesting: isBusy },
    JSON.stringify([search, filter]),
    // True, as a new search or filter clears the list.
    true,
    canReadOn ? readOn : undefined,
  );
  /** When all pages were last requested. */
  const allPages = useRef<RequestTime>(undefined);
  const load = async (keepsRest = false) => {
    const sentAt = keepsRest ? allPages.current : requestTime();
    setRunning(count => count + 1);
    const succeeded = await ask({ ...getListCalendarsV2(false, search), keepsRest });
    setRunning(count => count - 1);
    if (succeeded) allPages.current = sentAt;
    if (succeeded !== undefined) setLoaded(succeeded);
  };
  const loadAnew = () => {
    former.expect();
    void load(isFirstPageEnough(allPages.current, requestTime()));
  };
  const open = useEffectEvent(() => {
    if (cancelLoad) navigation.setParams({ cancelLoad: undefined });
    if (!cancelLoad || !loaded) loadAnew();
  });
  useEffect(() => {
    if (focused) open();
  }, [focused, search]);
  // If another screen covers the list, it is only marked as stale, and reloaded when the user returns, even
  // with `cancelLoad`. It is never reloaded in the background, as the slice's busy flag has to be set: the flag
  // is visible only if the list is empty, and prevents loading the next page meanwhile.
  useReloadListener(() => (focused ? loadAnew() : setLoaded(undefined)), true);
  // Keeps the loaded pages, as the list is reloaded elsewhere when the phone is online again.
  const leaveNetwork = useEffectEvent(() => former.expect());
  useEffect(() => {
    if (offline) leaveNetwork();
  }, [offline]);

  const reload = () => {
    former.forget();
    void load();
  };
  const isComing = requesting || loaded === undefined;
  return {
    people: former.rows ?? calendars,
    dataSource: { state: isComing ? 'loading' : loaded ? 'loaded' : 'failed', reload },
    onLoadMore: () => {
      if (canReadOn && !former.rows && calendar.next && !isBusy) void readOn();
    },
    loadMore: requesting,
  } as const;
}
