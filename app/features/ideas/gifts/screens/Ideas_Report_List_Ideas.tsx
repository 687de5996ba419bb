import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { renderCards } from '@/components/lists/renderCards';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import { IdeaCard } from '../../IdeaCard';
import { inCapitals } from '../../inCapitals';
import { getIdeaListTotal_IdeasReport } from '../requests';
import { IdeasReportSlice } from '../slice';
import type { ScoredIdea } from '../types';

const renderIdea = ({ item, index }: { item: ScoredIdea; index: number }) => (
  <IdeaCard
    title={`${index + 1}. ${inCapitals(item.tieuDe)}`}
    lines={[
      ['Điểm cán bộ chấm', `${item.diem} điểm`],
      ['Đăng ký sử dụng', `${item.luotDK} lượt, ${item.diemDK} điểm`],
    ]}
  />
);

/** Somebody's ideas with the points each has earned. */
export default function IdeasReportListIdeas() {
  const { maNS } = useParams<'Ideas_Report_List_Ideas'>();
  const { listIdeaTotal } = useAppSelector(state => state.IdeasReportReducer);
  return (
    <PagedListScreen
      slice={IdeasReportSlice}
      title="Danh sách ý tưởng cá nhân"
      query={{ maNS }}
      held={listIdeaTotal}
      ask={getIdeaListTotal_IdeasReport}
      renderItem={renderIdea}
      renderList={renderCards}
      emptyText="Chưa có ý tưởng nào"
    />
  );
}
