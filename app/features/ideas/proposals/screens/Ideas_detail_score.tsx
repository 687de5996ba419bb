import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { FigureStrip } from '@/components/rows/FigureStrip';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { requestKeyOf } from '@/store/pagedList';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { getDiemDetailByIdea } from '../actions';
import { IdeasDetailSlice } from '../slice';
import type { DiemDangKyItem } from '../types';

const idOf = ({ id_ytuong_dangkysudung = 0 }: DiemDangKyItem) => id_ytuong_dangkysudung;
const renderUser = ({ item, index }: { item: DiemDangKyItem; index: number }) => (
  <InfoListItem
    title={phrase`${index + 1}. ${item.hoTen} - ${item.nguoiDK}`}
    description={phrase`${item.tenPhongBan}, ${replaceChiNhanh(item.tenDonVi)}`}
    topRight={`+${item.diemDK} điểm`}
  />
);

/** Where the points of an idea come from, and whose use of it has earned some. */
export default function IdeasDetailScore() {
  const id = Number(useParams<'Ideas_detail_score'>().id_Ytuong);
  const { chiTietDiem } = useAppSelector(state => state.IdeasDetailReducer);
  const isOf = chiTietDiem.requestKey === requestKeyOf(getDiemDetailByIdea(id, false));
  const totals = isOf ? chiTietDiem : undefined;
  return (
    <PagedListScreen
      slice={IdeasDetailSlice}
      title="Chi tiết điểm"
      filters={
        <FigureStrip
          figures={[
            { label: 'Điểm cán bộ chấm', value: totals?.diem },
            { label: 'Điểm đăng ký sử dụng', value: totals?.diemDK },
            { label: 'Tổng điểm', value: totals?.tongDiem },
          ]}
        />
      }
      query={id}
      held={chiTietDiem}
      ask={getDiemDetailByIdea}
      idOf={idOf}
      renderItem={renderUser}
      emptyText="Chưa có ai sử dụng ý tưởng này"
    />
  );
}
