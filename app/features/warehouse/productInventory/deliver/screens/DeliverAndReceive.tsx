import { useCallback, useState } from 'react';
import { LayoutAnimation, StyleSheet, TouchableOpacity } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { FilterIconButton } from '@/components/buttons/headerButtons';
import { PeriodField } from '@/components/dates/PeriodField';
import { upToToday } from '@/components/dates/upToToday';
import { useSearch } from '@/components/hooks/useSearch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { BranchField } from '@/components/select/BranchField';
import { ChoiceField } from '@/components/select/ChoiceField';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { useBranch } from '../../branch';
import { Cells } from '../../lines/GoodsByPO';
import { texts } from '../../texts';
import type { ChiNhanh } from '../../types';
import { getListDeliverAndReciveProduct } from '../requests';
import { mayHandOver, noDepartment } from '../rules';
import { DeliverAndReceiveSlice } from '../slice';
import type { GiaoNhanItem } from '../types';

const WIDTHS = [50, 30, 20];

const itemOf = ({ maHang }: GiaoNhanItem) => maHang;

const HandOverRow = ({ item, maBoPhan }: { item: GiaoNhanItem; maBoPhan: string }) => (
  <TouchableOpacity
    style={styles.row}
    activeOpacity={0.6}
    onPress={() => navigate('UpdateDeliverAndReceive', { ...item, maBoPhan })}
    role="button"
  >
    <Cells
      texts={[item.tenMau_SanPham, item.tenCo_SanPham, formatNumberWithoutDecimal(item.soLuong_SanPham)]}
      widths={WIDTHS}
      style={AppTexts.body}
    />
  </TouchableOpacity>
);

/** Pieces that sewing teams have handed over to the warehouse. */
export default function DeliverAndReceive() {
  const { listGiaoNhan, listChiNhanh, listBoPhan } = useAppSelector(state => state.DeliverAndReceiveReducer);
  const [branch, setBranch, branchRead] = useBranch();
  const [department, setDepartment] = useState(noDepartment);
  const [period, setPeriod] = useTodayDefaults(() => ({ from: dayjs().subtract(1, 'day'), to: dayjs() }));
  const [showsPeriod, setShowsPeriod] = useState(false);
  const { search, props } = useSearch('type');
  const { maBoPhan } = department;
  const renderHandOver = useCallback(
    ({ item }: { item: GiaoNhanItem }) => <HandOverRow item={item} maBoPhan={maBoPhan} />,
    [maBoPhan],
  );
  const query = {
    maCN: branch.maCN,
    maBoPhan,
    search,
    batDau: period.from.format('YYYY-MM-DD'),
    ketThuc: period.to.format('YYYY-MM-DD'),
  };
  const chooseBranch = (chosen?: ChiNhanh) => {
    setBranch(chosen);
    // Clears the department, as another branch has other teams.
    setDepartment(noDepartment);
  };
  return (
    <PagedListScreen
      slice={DeliverAndReceiveSlice}
      title={texts.deliverAndReceive}
      search={{
        ...props,
        placeHolder: texts.searchMaHang,
        navRight: (
          <FilterIconButton
            onPress={() => {
              LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
              setShowsPeriod(!showsPeriod);
            }}
          />
        ),
      }}
      filters={
        <>
          <BranchField
            items={listChiNhanh}
            value={branch}
            onChange={chooseBranch}
            onClear={() => chooseBranch()}
          />
          <ChoiceField
            label="Bộ phận"
            items={listBoPhan}
            value={department === noDepartment ? undefined : department}
            placeholder={noDepartment.tenBoPhan}
            idOf={({ maBoPhan }) => maBoPhan}
            textOf={({ tenBoPhan }) => tenBoPhan}
            onChange={setDepartment}
            onClear={() => setDepartment(noDepartment)}
          />
          {showsPeriod && (
            <PeriodField required kind="range" label="Ngày" value={period} onChange={setPeriod} />
          )}
        </>
      }
      query={branchRead ? query : undefined}
      held={listGiaoNhan}
      ask={getListDeliverAndReciveProduct}
      renderItem={renderHandOver}
      renderList={list => <SectionedRows {...list} sectionOf={itemOf} />}
    >
      {mayHandOver() && (
        <FloatingButton
          label="Thêm giao nhận"
          onPress={() => {
            setPeriod(upToToday(period));
            navigate('CreateDeliverAndReceive', { chiNhanh: branch });
          }}
        />
      )}
    </PagedListScreen>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(20),
  },
});
