import { useMemo, useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { FilterIconButton } from '@/components/buttons/headerButtons';
import { PeriodField } from '@/components/dates/PeriodField';
import { upToToday } from '@/components/dates/upToToday';
import { useSearch } from '@/components/hooks/useSearch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { type ListProps, PagedListScreen } from '@/components/lists/PagedListScreen';
import { Divider } from '@/components/rows/Divider';
import { type Branch, BranchField } from '@/components/select/BranchField';
import { canImportProduct } from '@/features/warehouse/productInventory/permissions';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal, sumOf } from '@/utils/numbers';
import { type Section, sectionsBy } from '@/utils/sectionsBy';

import { LightRow } from '../LightRow';
import { getListTrafficLightStart } from '../requests';
import { TrafficLightSlice } from '../slice';
import { noTeam, TeamField } from '../TeamField';
import type { TrafficLightItem } from '../types';
import { noBranch, useKeptBranch } from '../useKeptBranch';

const renderLight = ({ item }: { item: TrafficLightItem }) => <LightRow light={item} />;

const dayOf = ({ ngay }: TrafficLightItem) => formatDate(ngay, 'DD/MM/YYYY');

/** Header for an item on a day, with the number of pieces that were inspected. */
function ItemHeader({ section: { data } }: { section: Pick<Section<TrafficLightItem>, 'data'> }) {
  const pieces = sumOf(data, ({ soLuong_SanPham }) => soLuong_SanPham);
  return (
    <View style={styles.head}>
      <Text style={styles.item}>{data[0].maHang}</Text>
      <Text style={styles.headText}>{dayOf(data[0])}</Text>
      <Text style={styles.headText}>{formatNumberWithoutDecimal(pieces)} SP</Text>
    </View>
  );
}

function LightsByItem({ data, emptyText = Strings.common.emptyList, ...list }: ListProps<TrafficLightItem>) {
  const sections = useMemo(() => sectionsBy(data, light => `${light.maHang} ${dayOf(light)}`), [data]);
  return (
    <AppSectionList
      {...list}
      data={sections}
      sectionHeader={ItemHeader}
      renderItemSeparator={Divider}
      emptyText={emptyText}
    />
  );
}

export default function ListTrafficLight() {
  const { listTrafficLight, listChiNhanh, listBoPhan } = useAppSelector(state => state.TrafficLightReducer);
  const [branch, setBranch, ready] = useKeptBranch();
  const [team, setTeam] = useState(noTeam);
  const [period, setPeriod] = useTodayDefaults(() => ({ from: dayjs().subtract(1, 'day'), to: dayjs() }));
  const [showsDates, setShowsDates] = useState(false);
  const { search, props } = useSearch('type');
  const turnDates = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setShowsDates(!showsDates);
  };
  const chooseBranch = (chosen: Branch) => {
    setBranch(chosen);
    setTeam(noTeam);
  };
  const query = {
    maChiNhanh: branch.maCN,
    maBoPhan: team.maBoPhan,
    search,
    tuNgay: period.from.format('YYYY-MM-DD'),
    denNgay: period.to.format('YYYY-MM-DD'),
  };
  return (
    <PagedListScreen
      slice={TrafficLightSlice}
      title={Strings.screens.trafficLight.checkQuality}
      search={{
        ...props,
        placeHolder: 'Tìm kiếm',
        navRight: <FilterIconButton onPress={turnDates} iconSize={28} />,
      }}
      query={ready ? query : undefined}
      held={listTrafficLight}
      ask={getListTrafficLightStart}
      idOf={light => light.id_Traffic_Light}
      renderItem={renderLight}
      renderList={list => <LightsByItem {...list} />}
      filters={
        <>
          {showsDates && (
            <PeriodField required kind="range" label="Thời gian" value={period} onChange={setPeriod} />
          )}
          <BranchField
            items={listChiNhanh}
            value={branch}
            onChange={chooseBranch}
            onClear={() => chooseBranch(noBranch)}
          />
          <TeamField items={listBoPhan} value={team} onChange={setTeam} onClear={() => setTeam(noTeam)} />
        </>
      }
    >
      {canImportProduct() && (
        <FloatingButton
          label={Strings.screens.trafficLight.addTrafficLight}
          onPress={() => {
            setPeriod(upToToday(period));
            navigate('CreateTrafficLight');
          }}
        />
      )}
    </PagedListScreen>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    flexDirection: 'row',
    gap: scaleSize(12),
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(8),
  },
  item: { ...AppTexts.heading, flex: 1 },
  headText: AppTexts.small,
});
