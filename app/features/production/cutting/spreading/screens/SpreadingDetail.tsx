import { useReply } from '@/components/hooks/useReply';
import { EmptySign } from '@/components/lists/EmptySign';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { usePlan } from '../../plans/usePlan';
import { LayScreen } from '../LayScreen';
import { loadNSCat } from '../requests';
import { SpreadingDetailSlice } from '../slice';

/** Opens a lay once its plan and its cutters are loaded, as saving it without them would lose them. */
export default function SpreadingDetail() {
  const params = useParams<'SpreadingDetail'>();
  const opened = params.status === 'UPDATE' ? params.spreading : undefined;
  const plan = usePlan({ ...params, ngayKeHoach: params.ngayKeHoach || opened?.ngayKeHoach || undefined });
  const cutters = useReply(opened && loadNSCat(opened.idThuTuTrai), { reloads: false });
  if (plan.reply && (!opened || cutters.reply))
    return <LayScreen plan={plan.reply} opened={opened} cutters={cutters} />;
  const isGone = !plan.reply && (plan.state === 'loaded' || plan.state === 'unasked');
  return (
    <FeatureScreen slice={SpreadingDetailSlice} title={Strings.screens.Spreading.detail}>
      {isGone ? (
        <EmptySign text="Không tìm thấy kế hoạch cắt của lần trải này" />
      ) : (
        <ReplyScroll of={plan.reply ? { ...cutters, reply: undefined } : plan}>{() => null}</ReplyScroll>
      )}
    </FeatureScreen>
  );
}
