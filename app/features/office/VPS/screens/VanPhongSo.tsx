/*
 * Shows one document of the digital office, loaded by the ids in the route's params. The inner
 * view sits inside FeatureScreen, which gets the slice, and draws the body from the reply.
 */
import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { useParams } from '@/navigation/useParams';

import { VPS_traCuu_Detail } from '../actions';
import { DocumentBody } from '../DocumentBody';
import { VPSSlice } from '../slice';
import type { VPSDetailReply } from '../types';

/** A document to read. */
function VPSDocumentDetailView() {
  // Both ids are needed: documents of different sources can share an Id_VanBan.
  const { Id_VanBan, ID_Nguon } = useParams<'VanPhongSo'>().data;
  // The reply comes back through the answer callback and isn't read from the store here.
  const shown = useReply<VPSDetailReply>(answer => VPS_traCuu_Detail({ Id_VanBan, ID_Nguon }, answer));
  return (
    <ReplyScroll of={shown}>
      {reply => <DocumentBody {...reply} timeFormat="DD-MM-YYYY HH:mm:ss" />}
    </ReplyScroll>
  );
}

export default function VanPhongSo() {
  return (
    <FeatureScreen slice={VPSSlice} title="Chi tiết">
      <VPSDocumentDetailView />
    </FeatureScreen>
  );
}
