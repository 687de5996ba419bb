/*
 * Shows the plans of one branch on one day, and leads to a single plan or to the form for a new
 * one. The branches are loaded first. The branch in use and the day then decide which plans are
 * requested, and the same two values filter what the store holds.
 */
import { useState } from 'react';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoad } from '@/components/hooks/useLoad';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector, useUser } from '@/store/hooks';
import dayjs, { sameDay } from '@/utils/dates';

import { cardList } from '../../RoomCard';
import type { KeHoachCatItem } from '../../types';
import { getListKeHoachCatNgay } from '../actions';
import { CutPlanCard } from '../CutPlanCard';
import { planDay, plansOn } from '../plans';
import { getListChiNhanh } from '../requests';
import { CutPlanSlice } from '../slice';
import { routeOf } from '../usePlan';

const open = (plan: KeHoachCatItem) => navigate('SpreadingList', routeOf(plan));
const renderPlan = ({ item }: { item: KeHoachCatItem }) => <CutPlanCard item={item} onPress={open} />;
/**
 * Branch and day can stay out of the key, as the list shows one of each at a time. Sizes 7, marker
 * 3 and table 2 give "7 3 2".
 */
const keyOf = ({ id_GhepCo_KeHoach, id_SoDo, dauBan }: KeHoachCatItem) =>
  `${id_GhepCo_KeHoach} ${id_SoDo} ${dauBan}`;

export default function CuttingPlan() {
  const texts = Strings.screens.CuttingProgress;
  const { maChiNhanh: own } = useUser();
  const branches = useFetch(getListChiNhanh(), { reloads: false });
  // Stays undefined until the user picks a branch, so the default below can still follow the
  // branches once they have loaded.
  const [chosen, setChosen] = useState<string>();
  const [day, setDay] = useDay();

  // The head office isn't a branch: users who work there start with the first branch.
  const known = branches.data?.find(({ maChiNhanh }) => maChiNhanh === own) ?? branches.data?.[0];
  const maChiNhanh = chosen ?? known?.maChiNhanh;
  // `plansOn` compares days as text, so this needs the exact format of the plans: 6 January 2026
  // has to read "06/01/2026".
  const ngay = planDay(day);
  const plans = useAppSelector(state => state.CutPlanReducer.plans);
  // After a change of day or branch, the store holds the earlier plans until the new answer
  // arrives. The filter hides them, and `isThere` is then false unless a plan for the new choice
  // is already held.
  const shown = maChiNhanh ? plansOn(plans, maChiNhanh, ngay) : [];
  const read = useLoad(maChiNhanh ? getListKeHoachCatNgay(maChiNhanh, ngay) : undefined, {
    isThere: shown.length > 0,
  });
  // Without a branch there is no plan request to report on, so the list shows the state of the
  // branches, and a reload asks for them again.
  const { state, reload } = maChiNhanh ? read : branches;
  // The list and the floating button share this one step, so both open the form with the same
  // branch and day.
  const add = {
    label: texts.addPlan,
    // No date for today: the form then follows the current day past midnight.
    onPress: () =>
      navigate('CuttingPlanCreate', { maChiNhanh, ngay: sameDay(day, dayjs()) ? undefined : ngay }),
  };

  return (
    <FeatureScreen slice={CutPlanSlice} title={texts.tracedPlans}>
      <ChoiceField
        required
        label="Chi nhánh"
        items={branches.data}
        read={branches}
        chosenId={maChiNhanh}
        idOf={branch => branch.maChiNhanh}
        textOf={({ tenChiNhanh }) => tenChiNhanh}
        onChange={branch => setChosen(branch.maChiNhanh)}
      />
      <PeriodField required kind="day" label="Ngày" value={day} onChange={setDay} />
      <AppFlatList
        data={shown}
        renderItem={renderPlan}
        keyExtractor={keyOf}
        dataSource={{ state, reload }}
        flatListProps={{ contentContainerStyle: cardList }}
        nextStep={add}
      />
      <FloatingButton {...add} />
    </FeatureScreen>
  );
}
