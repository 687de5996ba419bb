import { useFetch } from '@/components/hooks/useFetch';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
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
  const cutters = useFetch(opened && loadNSCat(opened.idThuTuTrai), { reloads: false });
  if (plan.data && (!opened || cutters.data))
    return <LayScreen plan={plan.data} opened={opened} cutters={cutters} />;
  const isGone = !plan.data && (plan.state === 'loaded' || plan.state === 'unasked');
  return (
    <FeatureScreen slice={SpreadingDetailSlice} title={Strings.screens.Spreading.detail}>
      {isGone ? (
        <EmptyState text="Không tìm thấy kế hoạch cắt của lần trải này" />
      ) : (
        <FetchedScroll dataSource={plan.data ? { ...cutters, data: undefined } : plan}>
          {() => null}
        </FetchedScroll>
      )}
    </FeatureScreen>
  );
}
