import { type NavigationProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAsk } from '@/components/hooks/useAsk';
import { Strings } from '@/i18n';
import { useAppSelector } from '@/store/hooks';

import { getListCalendarsV2 } from './actions';

/** The params of the tab. */
interface Params {
  /** The user comes back from an entry that was only looked at: once, nothing is loaded anew. */
  cancelLoad?: boolean;
}

/** Loads the week list whenever the tab comes to the front or is searched for something else. */
export function useWeekList(search: string) {
  const { requesting, calendar, offline } = useAppSelector(state => state.CalendarReducer);
  const navigation = useNavigation<NavigationProp<{ Calendar: Params }>>();
  const { cancelLoad } = (useRoute().params ?? {}) as Params;
  const focused = useIsFocused();
  const ask = useAsk(focused);
  const [loaded, setLoaded] = useState<boolean>();

  const load = async (loadMore = false) => {
    const well = await ask(getListCalendarsV2(loadMore, search));
    if (well !== undefined) setLoaded(well);
  };
  const open = useEffectEvent(() => {
    if (cancelLoad) navigation.setParams({ cancelLoad: undefined });
    if (!cancelLoad || !loaded) void load();
  });
  useEffect(() => {
    if (focused) open();
  }, [focused, search]);

  return {
    onRefresh: () => void load(),
    onLoadMore: () => {
      if (calendar.next && !requesting && !offline) void load(true);
    },
    loadMore: requesting,
    emptyText: requesting || loaded === undefined ? '' : Strings.common[loaded ? 'emptyList' : 'notLoaded'],
  };
}
