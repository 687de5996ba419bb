import { useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, commonStyles } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { texts } from '../../texts';
import { useWarehouse, WarehouseField } from '../../WarehouseField';
import { getListExportMaterial } from '../requests';
import { LenhCapNguyenLieuSlice } from '../slice';
import { LenhCap_TrangThai, type LenhCapItem } from '../types';

const idOf = (order: LenhCapItem) => order.id_LenhCapNguyenLieu;

const renderOrder = ({ item }: { item: LenhCapItem }) => (
  <InfoListItem
    leftIcon={<Icon name="document-text-outline" size={28} color={AppColors.orange} />}
    title={item.so_LenhCap}
    description={item.maHang}
    topRight={`${formatNumber(item.soLuong_Xuat)}/${formatNumber(item.soLuong_YeuCau)}`}
    topRightStyle={commonStyles.amount}
    bottomRight={item.ngay_Cap}
    onPress={() => navigate('ExportDetail', { id_LenhCapNguyenLieu: idOf(item) })}
  />
);

export default function ExportMaterial() {
  const { listLenhCapNguyenLieu, listKho } = useAppSelector(state => state.LenhCapNguyenLieuReducer);
  const [kho, setKho, ready] = useWarehouse();
  const [status, setStatus] = useState(LenhCap_TrangThai[0].id);
  const { search, props } = useSearch('submit');
  return (
    <PagedListScreen
      slice={LenhCapNguyenLieuSlice}
      title={texts.exportMaterial}
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      query={ready ? { status, search, id_Kho: kho.id_Kho } : undefined}
      held={listLenhCapNguyenLieu}
      ask={getListExportMaterial}
      idOf={idOf}
      renderItem={renderOrder}
      filters={
        <>
          <WarehouseField items={listKho} value={kho} onChange={setKho} />
          <SegmentedHeader listItem={LenhCap_TrangThai} value={status} onSelectedItem={setStatus} />
        </>
      }
    />
  );
}
