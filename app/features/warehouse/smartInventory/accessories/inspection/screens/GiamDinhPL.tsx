import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { SearchBox } from '@/components/inputs/SearchBox';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';

import { statusTabs } from '../../../inspection/types';
import { emptyOf, WarehouseField } from '../../../WarehouseField';
import { useAccessoryWarehouse } from '../../warehouse';
import { getListInspection } from '../requests';
import { InspectionsSlice } from '../slice';
import type { InspectionItem } from '../types';

const idOf = ({ id_GiamDinhNPL }: InspectionItem) => id_GiamDinhNPL;
const dayOf = ({ ngay_Lap }: InspectionItem) => ngay_Lap;

/** Inspections of accessories that were delivered to a warehouse. */
export default function GiamDinhPL() {
  const { listGiamDinhPL, listKho } = useAppSelector(state => state.KhoPL_NhapKho_Reducer);
  const [kho, setKho, ready] = useAccessoryWarehouse();
  const [status, setStatus] = useState(statusTabs[0].id);
  const [nhaCungCap, setNhaCungCap] = useState('');
  const [filters, setFilters] = useState(false);
  const { search, props } = useSearch('type');
  const { id_Kho } = kho;
  return (
    <PagedListScreen
      slice={InspectionsSlice}
      title="Giám định phụ liệu"
      search={{
        ...props,
        placeHolder: 'Tìm kiếm',
        navRight: <FilterIconButton filtered={nhaCungCap !== ''} onPress={() => setFilters(!filters)} />,
      }}
      filters={
        <>
          {filters && (
            <SearchBox
              placeHolder="Nhà cung cấp"
              value={nhaCungCap}
              onChangeText={setNhaCungCap}
              onClear={() => setNhaCungCap('')}
              onSubmit={() => {}}
              style={styles.supplier}
            />
          )}
          <WarehouseField items={listKho} value={kho} onChange={setKho} />
          <SegmentedHeader listItem={statusTabs} value={status} onSelectedItem={setStatus} />
        </>
      }
      query={ready ? { ...kho, search, nhaCungCap, status } : undefined}
      held={listGiamDinhPL}
      ask={getListInspection}
      idOf={idOf}
      {...emptyOf(kho)}
      renderList={list => (
        <SectionedRows
          {...list}
          sectionOf={dayOf}
          renderItem={({ item: { id_GiamDinhNPL, id_PackingList, ...held } }) => (
            <InfoListItem
              leftIcon={
                <Icon name="document-text-outline" size={scaleSize(22)} color={AppColors.secondary2} />
              }
              title={held.so_GiamDinhNPL}
              description={held.maHang.replaceAll(',', '\n')}
              topRight={held.nhaCungCap}
              bottomRight={held.so_PackingList}
              onPress={() => navigate('GiamDinhDetail', { id_GiamDinhNPL, id_PackingList, id_Kho })}
            />
          )}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  supplier: {
    borderColor: AppColors.lightGrey,
    borderWidth: 1,
    flexBasis: scaleSize(44),
    flexGrow: 0,
    flexShrink: 0,
    margin: scaleSize(8),
  },
});
