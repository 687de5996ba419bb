/*
 * Shows two lists of items as tabs under one search box. The text from the header goes to the list
 * of whichever tab is rendered, and the key of the tab tells that list which items to show.
 */
import { useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { TabPages } from '@/components/screens/TabPages';
import { Strings } from '@/i18n';
import { reloadShown } from '@/store/shown';

import { MatchingItems } from '../MatchingItems';
import { CuttingBtpSlice } from '../slice';

/** Item codes whose cut parts wait to be matched, and those already matched. */
export default function Cut_BTPList() {
  const { titleList, titleChuaPhoi, titleDaPhoi } = Strings.screens.CuttingPhoiKienBTP;
  const { search, props } = useSearch('pause');
  const [tab, setTab] = useState<'waiting' | 'matched'>('waiting');
  // `useWayBack` is a hook called inside this element, so the header has to be built in every
  // render and never behind a condition.
  const header = (
    <SearchHeader
      title={titleList}
      goBack={useWayBack()}
      placeHolder={Strings.screens.CuttingProgress.placeSearch}
      {...props}
    />
  );
  return (
    <FeatureScreen slice={CuttingBtpSlice} header={header} busy={false}>
      <TabPages
        tabs={[
          { key: 'waiting', label: titleChuaPhoi },
          { key: 'matched', label: titleDaPhoi },
        ]}
        value={tab}
        onChange={next => {
          // `setTab` only asks for a new render: `tab` still holds the old key here while the
          // reload is started.
          setTab(next);
          // Reloads the list, as colleagues match parts too.
          reloadShown();
        }}
        renderPage={key => <MatchingItems list={key} search={search} />}
      />
    </FeatureScreen>
  );
}
