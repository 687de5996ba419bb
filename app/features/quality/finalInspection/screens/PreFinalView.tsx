import { useCallback, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { PeriodField } from '@/components/dates/PeriodField';
import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { useWayBack } from '@/components/hooks/useWayBack';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { Divider } from '@/components/rows/Divider';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts } from '@/theme';
import type { Dependents } from '@/utils/afterChoice';
import { sectionsBy } from '@/utils/sectionsBy';

import { PlanRow } from '../PlanRow';
import { everything, isNarrowed, narrower, planOf, type PlansFilter, plansFor, statuses } from '../plans';
import { getTrangChinh } from '../requests';
import { PreFinal_FinalSlice } from '../slice';
import { kinds, type PreFinalPlanItem } from '../types';

const DAY = 'YYYY-MM-DD';
/** Changing the status or the dates clears the branch and customer filters. */
const dependents: Dependents<PlansFilter> = Object.fromEntries(
  ['byTrangThai', 'from', 'to'].map(field => [field, ['branch', 'customer']]),
);
const tabs = [{ id: 0, name: 'Tất cả' }, ...kinds];
const keyOf = ({ maChiNhanh, maHang_ID, po, lanXuat, loai }: PreFinalPlanItem) =>
  `${maChiNhanh} ${maHang_ID} ${po} ${lanXuat} ${loai}`;

const open = (item: PreFinalPlanItem, kind: number) =>
  navigate('PreFinalDetailView', { data: { dataPlan: planOf(item, kind) } });

/** Shipments to be inspected, and how the last inspection of each went. */
export default function PreFinalView() {
  const [byLoai, setKind] = useState(0);
  const [filter, setFilter] = useTodayDefaults(everything);
  const [filters, setFilters] = useState(false);
  const { search, props } = useSearch('type');
  const { byTrangThai, from, to } = filter;
  const plans = useFetch(
    getTrangChinh({ byTrangThai, byLoai, daTuNgay: from.format(DAY), daDenNgay: to.format(DAY) }),
  );
  const all = plans.data?.results;

  const [opened, setOpened] = useState<PreFinalPlanItem>();
  const renderPlan = useCallback(
    ({ item }: { item: PreFinalPlanItem }) => (
      <PlanRow plan={item} onPress={() => (byLoai ? open(item, byLoai) : setOpened(item))} />
    ),
    [byLoai],
  );
  const sections = useMemo(
    () => sectionsBy(plansFor(all ?? [], filter, search), ({ tenChiNhanh }) => tenChiNhanh),
    [all, filter, search],
  );
  const header = (
    <SearchHeader
      title="PreFinal/Final"
      goBack={useWayBack()}
      {...props}
      placeHolder={Strings.screens.CuttingProgress.placeSearch}
      navRight={<FilterIconButton filtered={isNarrowed(filter)} onPress={() => setFilters(true)} />}
    />
  );
  return (
    <FeatureScreen slice={PreFinal_FinalSlice} title="PreFinal/Final" header={header}>
      <SegmentedHeader listItem={tabs} value={byLoai} onSelectedItem={setKind} />
      <AppSectionList
        data={sections}
        renderItem={renderPlan}
        keyExtractor={keyOf}
        renderItemSeparator={Divider}
        headerStyle={styles.branch}
        titleSectionStyle={AppTexts.onColour}
        dataSource={plans}
      />
      <ChoiceSheet
        visible={opened !== undefined}
        onClose={() => setOpened(undefined)}
        title="Bạn chưa chọn loại kiểm tra!"
        entries={kinds.map(({ id, name }) => ({
          icon: 'clipboard-outline',
          text: name,
          onPress: () => {
            setKind(id);
            if (opened) open(opened, id);
          },
        }))}
      />
      <FilterSheet
        visible={filters}
        onClose={() => setFilters(false)}
        value={filter}
        none={everything()}
        dependents={dependents}
        onApply={setFilter}
      >
        {(draft, change) => (
          <>
            <PeriodField
              required
              kind="range"
              label="Ngày kiểm"
              value={draft}
              onChange={period => change(period)}
            />
            <ChoiceChips
              label="Trạng thái"
              entries={statuses}
              isChosen={id => id === draft.byTrangThai}
              onPress={id => change({ byTrangThai: id })}
            />
            {narrower.map(({ field, label, choicesOf }) => (
              <ChoiceField
                key={field}
                label={label}
                placeholder={Strings.common.all}
                items={all && choicesOf(all)}
                read={plans}
                value={draft[field]}
                idOf={({ id }) => id}
                textOf={({ name }) => name}
                onChange={choice => change({ [field]: choice })}
                onClear={() => change({ [field]: undefined })}
              />
            ))}
          </>
        )}
      </FilterSheet>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ branch: { backgroundColor: AppColors.deepAccent, marginBottom: 0 } });
