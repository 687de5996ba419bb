/*
 * Shows the feed under a bar for writing a new post. `PostList` hands its header the `write`
 * callback, which the bar calls when pressed.
 */
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useUser } from '@/store/hooks';

import { HrmSlice } from '../../slice';
import { HRM_ALL_HISTORY } from '../../types';
import { NewPostBar } from '../NewPostBar';
import { PostList } from '../PostList';

/** The news of all staff and branches. */
export default function HrmHistory() {
  // Without a user code the list is asked for with an empty one.
  const { maNS } = useUser();
  return (
    <FeatureScreen slice={HrmSlice} title={Strings.screens.Hrm.titleHistory}>
      <PostList status={HRM_ALL_HISTORY} code={maNS ?? ''} header={write => <NewPostBar onPress={write} />} />
    </FeatureScreen>
  );
}
