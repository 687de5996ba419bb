import { useCallback, useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { IconBadge } from '@/components/icons/IconBadge';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { commonStyles } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { getListPaymentOrder } from '../requests';
import { PaymentOrderSlice } from '../slice';
import { EXPORT, ImportExportKinds, PaymentStages, SUBMITTED } from '../states';
import type { DeNghiItem } from '../types';

const idOf = ({ id_DeNghiThanhToan }: DeNghiItem) => id_DeNghiThanhToan;

const exportBadge = <IconBadge name="arrow-back-circle-outline" color="#34BE82" background="#adffdc" />;
const importBadge = <IconBadge name="arrow-forward-circle-outline" color="#2F86A6" background="#b3ebff" />;

export default function PaymentOrder() {
  const { listDeNghi } = useAppSelector(state => state.PaymentOrderReducer);
  const [loaiXNK, setLoaiXNK] = useState(ImportExportKinds[0].id);
  const [trangThai, setTrangThai] = useState(SUBMITTED);
  const { search, props } = useSearch('type');
  const renderOrder = useCallback(
    ({ item }: { item: DeNghiItem }) => (
      <InfoListItem
        leftIcon={item.loaiXNK === EXPORT ? exportBadge : importBadge}
        title={item.soDeNghi}
        description={item.ten_LoaiThanhToan}
        topRight={formatNumberWithoutDecimal(item.thanhTien)}
        topRightStyle={commonStyles.amount}
        bottomRight={formatDate(item.ngayDeNghi, 'DD/MM/YYYY')}
        onPress={() =>
          navigate('PaymentOrderDetail', {
            id_DeNghiThanhToan: item.id_DeNghiThanhToan,
            loaiXNK: item.loaiXNK,
            search,
            status: trangThai,
            loaiXNK_State: loaiXNK,
          })
        }
      />
    ),
    [search, trangThai, loaiXNK],
  );
  return (
    <PagedListScreen
      slice={PaymentOrderSlice}
      title={Strings.screens.Approval.paymentOrder}
      search={{ ...props, placeHolder: 'Tìm kiếm chi phí ...' }}
      query={{ search, trangThai, loaiXNK }}
      held={listDeNghi}
      ask={getListPaymentOrder}
      idOf={idOf}
      renderItem={renderOrder}
      reloads={false}
      filters={
        <>
          <SegmentedHeader listItem={ImportExportKinds} value={loaiXNK} onSelectedItem={setLoaiXNK} />
          <SegmentedHeader listItem={PaymentStages} value={trangThai} onSelectedItem={setTrangThai} />
        </>
      }
    />
  );
}
