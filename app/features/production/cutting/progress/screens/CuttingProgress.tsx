import { useState } from 'react';
import type { ListRenderItem } from 'react-native';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { getHrm_ListChiNhanh } from '@/features/hrm/people/requests';
import { Strings } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { reloadShown } from '@/store/shown';
import replaceChiNhanh from '@/utils/shorteners';

import { adminCuttingProgress } from '../../permissions';
import { cardList } from '../../RoomCard';
import { DayAndTable } from '../DayAndTable';
import { ProgressPlanCard } from '../ProgressPlanCard';
import { getListCuttingProgressPlan } from '../requests';
import { CuttingProgressSlice } from '../slice';
import type { CuttingProgressPlanItem } from '../types';

const renderPlan: ListRenderItem<CuttingProgressPlanItem> = ({ item }) => <ProgressPlanCard plan={item} />;
const itemAtBranch = ({ tenChiNhanh, maHang }: CuttingProgressPlanItem) => `${tenChiNhanh}: ${maHang}`;

const padded = { contentContainerStyle: cardList };

export default function CuttingProgress() {
  const texts = Strings.screens.CuttingProgress;
  const { data } = useAppSelector(state => state.CuttingProgressReducer);
  const { search, props } = useSearch('submit');
  const [day, setDay] = useDay();
  const [soBan, setTable] = useState('');
  /** Text in the field for the table. It is applied with the next search, day or filter. */
  const [typedTable, typeTable] = useState('');
  const applyTable = () => setTable(typedTable);
  const [maChiNhanh, setBranch] = useState('');

  const isAdmin = adminCuttingProgress();
  const [filtering, setFiltering] = useState(false);
  const branches = useFetch(isAdmin ? getHrm_ListChiNhanh() : undefined, { reloads: false });
  return (
    <PagedListScreen
      slice={CuttingProgressSlice}
      title={texts.titleMain}
      search={{
        ...props,
        onSearch: text => {
          applyTable();
          props.onSearch(text);
        },
        placeHolder: texts.placeSearch,
        navRight: isAdmin && (
          <FilterIconButton filtered={maChiNhanh !== ''} onPress={() => setFiltering(true)} iconSize={28} />
        ),
      }}
      filters={
        <DayAndTable
          day={day}
          onDay={next => {
            applyTable();
            setDay(next);
          }}
          table={typedTable}
          onTable={typeTable}
          onSubmit={table => (table === soBan ? reloadShown() : setTable(table))}
        />
      }
      query={{ maHang: search, ngayCat: day.format('YYYY-MM-DD'), soBan: soBan.trim(), maChiNhanh }}
      held={data}
      ask={getListCuttingProgressPlan}
      idOf={({ idKeHoachCat }) => idKeHoachCat}
      renderItem={renderPlan}
      renderList={list => <SectionedRows {...list} sectionOf={itemAtBranch} sectionListProps={padded} />}
    >
      <FilterSheet
        visible={filtering}
        onClose={() => setFiltering(false)}
        title="Bộ lọc tìm kiếm"
        value={{ maChiNhanh }}
        none={{ maChiNhanh: '' }}
        noneLabel="Thiết lập lại"
        // Keeps the previous branch if none is chosen.
        onApply={chosen => {
          applyTable();
          setBranch(chosen.maChiNhanh || maChiNhanh);
        }}
      >
        {(draft, change) => (
          <ChoiceChips
            label="Theo chi nhánh"
            entries={(branches.data ?? [])
              .map(({ maDonVi, tenChiNhanh }) => ({
                id: maDonVi,
                name: replaceChiNhanh(tenChiNhanh),
              }))
              .sort((a, b) => a.name.localeCompare(b.name, 'vi'))}
            read={branches}
            isChosen={id => id === draft.maChiNhanh}
            onPress={id => change({ maChiNhanh: id === draft.maChiNhanh ? '' : id })}
          />
        )}
      </FilterSheet>
    </PagedListScreen>
  );
}
