import { useEffect, useState } from 'react';

import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { WebPage } from '@/platform/webPage';
import { dispatch } from '@/store/hooks';

import { getEPAYUrl } from '../requests';
import { EPAYSlice } from '../slice';

/** The salary advance is a web page of its own. Its address holds for one visit, so it is asked for each time. */
export default function EPAYView() {
  const [url, setUrl] = useState('');
  useEffect(() => {
    dispatch(getEPAYUrl(reply => setUrl(reply.url)));
  }, []);
  return (
    <FeatureScreen slice={EPAYSlice} title={Strings.screens.welcome.functions.salaryAdvance}>
      {url ? <WebPage url={url} /> : null}
    </FeatureScreen>
  );
}
