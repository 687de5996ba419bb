/*
 * Shows one document, found by the id and source in the route parameters. The reply brings its
 * buttons along, but they aren't offered here: they just determine whether the bar leading to the
 * decision screen appears. That screen gets the same two parameters and loads the document itself.
 */
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { VPS_traCuu_Detail } from '../actions';
import { DocumentBody } from '../DocumentBody';
import { activeButtons } from '../rules';
import { VPSSlice } from '../slice';
import type { VPSDetailReply } from '../types';

/**
 * A document, read-only. If it waits for the user's decision, a button opens the screen for that: notifications
 * and searches lead here.
 */
function VPSDocumentDetailView() {
  const { Id_VanBan, ID_Nguon } = useParams<'VanPhongSo'>().data;
  const decide = () => navigate('VanPhongSo_ChoDuyetDetail', { data: { Id_VanBan, ID_Nguon } });
  // `shown.data` is undefined until the reply arrives, so `activeButtons` below has to cope with
  // missing buttons.
  const shown = useFetch<VPSDetailReply>(answer => VPS_traCuu_Detail({ Id_VanBan, ID_Nguon }, answer));
  return (
    <>
      <FetchedScroll dataSource={shown}>
        {reply => <DocumentBody {...reply} timeFormat="DD-MM-YYYY HH:mm:ss" />}
      </FetchedScroll>
      {activeButtons(shown.data?.buttons).length > 0 && (
        <ButtonBar buttons={[{ label: 'Xử lý văn bản', onPress: decide }]} />
      )}
    </>
  );
}

export default function VanPhongSo() {
  return (
    <FeatureScreen slice={VPSSlice} title="Chi tiết">
      <VPSDocumentDetailView />
    </FeatureScreen>
  );
}
