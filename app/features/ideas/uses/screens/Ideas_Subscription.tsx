import { useCallback, useState } from 'react';

import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { renderCards } from '@/components/lists/renderCards';
import { navigate } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { asText } from '@/utils/common';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { IdeaCard } from '../../IdeaCard';
import { inCapitals } from '../../inCapitals';
import { canAcceptSubscriptionIdea, canAdminIdea, canViewIdeaPending } from '../../permissions';
import { onConfirmSubscription } from '../actions';
import { getListIdeasSubscription } from '../requests';
import { idOf, isToConfirm, ME, MINE, OF_UNIT } from '../rules';
import { IdeasSubscriptionSlice } from '../slice';
import type { DangKySuDungItem } from '../types';

/** Who wants to use whose idea. */
export default function IdeasSubscription() {
  const { data } = useAppSelector(state => state.IdeasSubscriptionReducer);
  const user = useUser();
  const maNS = asText(user.maNS);
  const [type, setType] = useState(ME);
  const mayConfirm = canAcceptSubscriptionIdea() || canAdminIdea();

  const renderItem = useCallback(
    ({ item }: { item: DangKySuDungItem }) => (
      <Registration item={item} type={type} mayConfirm={mayConfirm} maNS={maNS} />
    ),
    [type, mayConfirm, maNS],
  );
  return (
    <PagedListScreen
      slice={IdeasSubscriptionSlice}
      title="Đăng ký sử dụng"
      filters={
        <ChoiceChips
          label="Lọc đăng ký"
          entries={[
            { id: ME, name: 'Người khác đăng ký tôi' },
            { id: MINE, name: 'Đăng ký của tôi' },
            ...(mayConfirm || canViewIdeaPending()
              ? [{ id: OF_UNIT, name: replaceChiNhanh(user.tenDonVi) || 'Chi nhánh của tôi' }]
              : []),
          ]}
          isChosen={id => id === type}
          onPress={setType}
          inLine
        />
      }
      query={{ type }}
      held={data}
      ask={getListIdeasSubscription}
      idOf={idOf}
      renderItem={renderItem}
      renderList={renderCards}
      emptyText="Chưa có đăng ký nào"
    />
  );
}

interface Props {
  item: DangKySuDungItem;
  type: string;
  mayConfirm: boolean;
  maNS: string;
}

function Registration({ item, type, mayConfirm, maNS }: Props) {
  const confirm = () =>
    dispatch(
      onConfirmSubscription({
        idYTuong_DangKySuDung: item.id_ytuong_dangkysudung,
        tieude: item.tieuDe,
        nguoiTaoYTuong: item.nguoiTao,
        nguoiDuyet: maNS,
        type: 'CONFIRM',
      }),
    );
  return (
    <IdeaCard
      title={inCapitals(item.tieuDe)}
      lines={[
        ['Người tạo', phrase`${item.tenNguoiTao}, ${replaceChiNhanh(item.tenDonVi_NguoiTao)}`],
        ['Người đăng ký', item.tenNguoiDangKy],
        ['Đơn vị', phrase`${item.tenPhongBan_NguoiDK}, ${replaceChiNhanh(item.tenDonVi_NguoiDK)}`],
        ['Ngày đăng ký', formatDate(item.ngayDK, 'DD/MM/YYYY') || 'N/A'],
      ]}
      onPress={() =>
        navigate('IdeasDetail', { idea: { id_Ytuong: item.id_YTuong, nguoiTao: item.nguoiTao } })
      }
      state={item.isDuyet ? { name: 'Đã xác nhận', tone: 'done' } : { name: 'Chờ xác nhận', tone: 'waits' }}
      button={isToConfirm(item, type, mayConfirm) && { label: 'Xác nhận', onPress: confirm }}
    />
  );
}
