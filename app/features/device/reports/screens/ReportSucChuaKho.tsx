/*
 * Charts how much warehouse capacity was used over a year. Year, kind, warehouse and branch are
 * state of this screen and together form the request. The kind decides which filter is shown and
 * is passed to usedCapacity to pick the figures, while the same answer also supplies the items of
 * both filters.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { BranchField } from '@/components/select/BranchField';
import { ChoiceField } from '@/components/select/ChoiceField';
import { scaleSize } from '@/theme';

import { texts } from '../../../report/texts';
import { usedCapacity, type WarehouseKind, warehouseKinds } from '../capacity';
import { useLast, useYear } from '../filters';
import { getListBaoCaoSuDungKhoNPL } from '../requests';
import { ReportDeviceSlice } from '../slice';
import type { BranchChoice, Warehouse } from '../types';

/**
 * Id 0 stands for no choice: it goes into the request as it is, but being falsy it makes the
 * field's value undefined, and the name here then serves as the placeholder.
 */
const noWarehouse: Warehouse = { id_Kho: 0, ten_Kho: 'Chọn kho' };
/**
 * Unlike noWarehouse, this entry is passed to its field as the value while no branch is chosen, so
 * BranchField receives the code '0' together with the name.
 */
const noBranch: BranchChoice = { maCN: '0', tenCN: 'Chọn CN' };

/** How much of the warehouses was used in each month of a year. */
export default function ReportSucChuaKho() {
  const [year, yearField] = useYear(2023);
  const [kind, setKind] = useState<WarehouseKind>(1);
  const [warehouse, setWarehouse] = useState<Warehouse>(noWarehouse);
  const [branch, setBranch] = useState<BranchChoice>(noBranch);
  // Warehouse and branch both go along whatever the kind is, and switching the kind resets
  // neither: a warehouse picked under kind 1 is still in the request after the switch.
  const report = useFetch(
    getListBaoCaoSuDungKhoNPL({
      nam: year,
      loaiKho: kind,
      maChiNhanh: branch.maCN,
      id_Kho: warehouse.id_Kho,
      ten_Kho: warehouse.ten_Kho,
    }),
  );
  const offered = useLast(report.data);
  return (
    <FeatureScreen slice={ReportDeviceSlice} title={texts.sucChuaKho}>
      <SegmentedHeader listItem={warehouseKinds} value={kind} onSelectedItem={setKind} />
      {yearField}
      {kind === 1 ? (
        <ChoiceField
          label="Kho"
          items={offered?.listKhoNPL}
          read={report}
          value={warehouse.id_Kho ? warehouse : undefined}
          placeholder={noWarehouse.ten_Kho}
          idOf={({ id_Kho }) => id_Kho}
          textOf={({ ten_Kho }) => ten_Kho}
          onChange={setWarehouse}
          onClear={() => setWarehouse(noWarehouse)}
        />
      ) : (
        <BranchField
          label="CN"
          items={offered?.listChiNhanh}
          read={report}
          value={branch}
          onChange={setBranch}
          onClear={() => setBranch(noBranch)}
        />
      )}
      <FetchedScroll dataSource={report}>
        {capacity => (
          <View style={styles.chart}>
            <FigureChart figure={usedCapacity(kind, capacity)} height={scaleSize(450)} />
          </View>
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ chart: { padding: scaleSize(10) } });
