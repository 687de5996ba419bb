import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { IconBadge } from '@/components/icons/IconBadge';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { BranchField } from '@/components/select/BranchField';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import { storageItem } from '@/utils/storageItem';

import type { ChiNhanh } from '../../types';
import { getListBusinessPlanStart } from '../requests';
import { BusinessPlanSlice } from '../slice';
import { planColor, PlanStages } from '../stages';
import type { BangTinhItem } from '../types';

const noBranch: ChiNhanh = { maCN: '00', tenCN: 'Chọn chi nhánh' };

const idOf = ({ maHang_ID }: BangTinhItem) => maHang_ID;

const renderPlan = ({ item }: { item: BangTinhItem }) => (
  <InfoListItem
    leftIcon={<IconBadge name="shirt" background={planColor(item)} />}
    title={item.maHang}
    description={phrase`${formatDate(item.ngayLap, 'DD/MM/YYYY')} - ${item.tenKieuDangSanPham}`}
    renderRight={() => (
      <View style={[commonStyles.row, commonStyles.flex]}>
        <Text style={styles.price}>$ {item.giaCM}</Text>
        <Icon name="chevron-forward" size={18} color={AppColors.grey} />
      </View>
    )}
    onPress={() => navigate('BusinessPlanDetail', { maHang_ID: item.maHang_ID })}
  />
);

export default function BusinessPlan() {
  const { listBangTinh, listChiNhanh } = useAppSelector(state => state.BusinessPlanReducer);
  const [branch, setBranch] = useState(noBranch);
  const [trangThai, setTrangThai] = useState(PlanStages[0].id);
  const { search, props } = useSearch('type');
  const chooseBranch = (chosen: ChiNhanh | null) => {
    setBranch(chosen ?? noBranch);
    // Other lists start with this branch; this one always starts without a branch.
    storageItem<ChiNhanh | null>('chiNhanh', null)
      .set(chosen)
      .catch(() => {});
  };
  return (
    <PagedListScreen
      slice={BusinessPlanSlice}
      title={Strings.screens.Approval.businessPlan}
      search={{ ...props, placeHolder: 'Tìm kiếm phương án ...' }}
      query={{ maCN: branch.maCN, trangThai, search }}
      held={listBangTinh}
      ask={getListBusinessPlanStart}
      idOf={idOf}
      renderItem={renderPlan}
      filters={
        <>
          <BranchField
            items={listChiNhanh}
            value={branch}
            onChange={chooseBranch}
            onClear={() => chooseBranch(null)}
          />
          <SegmentedHeader listItem={PlanStages} value={trangThai} onSelectedItem={setTrangThai} />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  price: {
    ...AppTexts.rowTitle,
    marginRight: scaleSize(4),
  },
});
