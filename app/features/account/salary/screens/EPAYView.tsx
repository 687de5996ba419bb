import { useState } from 'react';

import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { Strings } from '@/i18n';
import { WebPage } from '@/platform/webPage';

import { getEPAYUrl } from '../requests';
import { EPAYSlice } from '../slice';

/** The salary advance is a web page of its own. Its address holds for one visit, so it is asked for each time. */
export default function EPAYView() {
  const { reply, state, reload } = useReply(getEPAYUrl(), { reloads: false });
  const [broken, setBroken] = useState(false);
  const tryAgain = () => {
    setBroken(false);
    reload();
  };
  return (
    <FeatureScreen slice={EPAYSlice} title={Strings.screens.welcome.functions.salaryAdvance}>
      {reply?.url && !broken ? (
        <WebPage url={reply.url} onError={() => setBroken(true)} />
      ) : (
        <ReplyScroll of={{ reply: undefined, state: broken ? 'failed' : state, reload: tryAgain }}>
          {() => null}
        </ReplyScroll>
      )}
    </FeatureScreen>
  );
}
