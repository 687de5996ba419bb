import { useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { WebPage } from '@/platform/webPage';

import { getEPAYUrl } from '../requests';
import { EPAYSlice } from '../slice';

/** The salary advance is a web page of its own. Its address holds for one visit, so it is asked for each time. */
export default function EPAYView() {
  const { data, state, reload } = useFetch(getEPAYUrl(), { reloads: false });
  const [broken, setBroken] = useState(false);
  const tryAgain = () => {
    setBroken(false);
    reload();
  };
  return (
    <FeatureScreen slice={EPAYSlice} title={Strings.screens.welcome.functions.salaryAdvance}>
      {data?.url && !broken ? (
        <WebPage url={data.url} onError={() => setBroken(true)} />
      ) : (
        <FetchedScroll dataSource={{ data: undefined, state: broken ? 'failed' : state, reload: tryAgain }}>
          {() => null}
        </FetchedScroll>
      )}
    </FeatureScreen>
  );
}
