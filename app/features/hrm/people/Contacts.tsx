/*
 * Holds the state of the directory screen: the text, the filter, the tab and whether the filter
 * panel is open. Text and filter become one query, with which `usePagedList` asks for pages; the
 * rows themselves live in the store. The same list is drawn with ticks when `choosing` is set, and
 * otherwise as the first of two tabs. The second tab reads the followed people by itself and is
 * touched by neither search nor filter.
 */
import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { usePagedList } from '@/components/lists/usePagedList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { TabPages } from '@/components/screens/TabPages';
import { useAppSelector } from '@/store/hooks';

import { HrmSlice } from '../slice';
import { type ContactQuery, getListHrm_v3 } from './actions';
import { ContactFilterPanel } from './ContactFilterPanel';
import { ContactList, MemberList } from './ContactList';
import { contactQuery, narrows, noFilter } from './contacts';
import { HrmSearchHeader } from './HrmSearchHeader';
import { getHrm_ListChiNhanh, getHrm_ListFriend } from './requests';

const tabs = [
  { key: 'HrmAllUser', label: 'Tất cả' },
  { key: 'HrmFriends', label: 'Theo dõi' },
] as const;

/**
 * Turns the arguments round, as the action takes `loadMore` first.
 */
const ask = (query: ContactQuery, loadMore: boolean) => getListHrm_v3(loadMore, query);

/**
 * A component of its own, so that its read belongs to the tab's page and is not made while people
 * are being chosen.
 */
function Followed() {
  const read = useFetch(getHrm_ListFriend());
  return <ContactList data={read.data ?? []} dataSource={read} />;
}

interface Props {
  /** People are selected for a new group; its form is passed as `children`. */
  choosing?: boolean;
}

/** The directory of all staff, searched by name or code and narrowed by a filter. */
export function Contacts({ choosing, children }: PropsWithChildren<Props>) {
  const { goBack } = useNavigation();
  // `typed` follows each key press, while `search` changes only on submitting, clearing or
  // applying a filter. The query is built from `search`, so typing alone asks for nothing.
  const [typed, setTyped] = useState('');
  const [search, setSearch] = useState('');
  const [filter, setFilter] = useState(noFilter);
  const [filtering, setFiltering] = useState(false);
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('HrmAllUser');
  const held = useAppSelector(state => state.HrmReducer.data);
  const units = useFetch(getHrm_ListChiNhanh(), { reloads: false });
  const requesting = useAppSelector(state => state.HrmReducer.readingData);
  const list = usePagedList({ ...held, requesting }, ask, contactQuery(search, filter), { reloads: false });
  const onSearch = (text: string) => {
    // Searching for the same text again reloads the list.
    if (text === search) list.onRefresh();
    // An unchanged text leaves the query as it was, which is why that case needs the refresh
    // above.
    setSearch(text);
    // Results appear only in the first tab, so a search made from the followed people moves there.
    setTab('HrmAllUser');
  };
  return (
    <FeatureScreen
      slice={HrmSlice}
      busy={false}
      header={
        <HrmSearchHeader
          placeHolder="Tìm theo tên hoặc mã nhân sự"
          text={typed}
          onChangeText={setTyped}
          onSearch={onSearch}
          onShowFilter={() => setFiltering(true)}
          filtered={narrows(filter)}
          goBack={goBack}
        />
      }
    >
      {children}
      {choosing ? (
        <MemberList {...list} />
      ) : (
        <TabPages
          tabs={tabs}
          value={tab}
          onChange={setTab}
          renderPage={key =>
            key === 'HrmAllUser' ? <ContactList {...list} pageSize={held.pageSize} /> : <Followed />
          }
        />
      )}
      <ContactFilterPanel
        visible={filtering}
        onClose={() => setFiltering(false)}
        units={units}
        value={filter}
        onApply={next => {
          setFilter(next);
          // Text that was typed but not yet submitted is searched along with the new filter, so
          // the rows match what stands in the box.
          setSearch(typed);
          setTab('HrmAllUser');
        }}
      />
    </FeatureScreen>
  );
}
