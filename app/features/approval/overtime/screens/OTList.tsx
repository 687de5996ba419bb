import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { FilterIconButton } from '@/components/buttons/headerButtons';
import { useDailySlice } from '@/components/hooks/useDailySlice';
import { useFetch } from '@/components/hooks/useFetch';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { useSliceStatus } from '@/components/screens/SliceStatusOverlay';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { sectionsBy } from '@/utils/sectionsBy';

import { canUpdateOvertime } from '../../permissions';
import { OTFilterSheet } from '../OTFilterSheet';
import { OTListItem } from '../OTListItem';
import { loadOTListBranch, loadOTListData } from '../requests';
import { OTDetailSlice, OTListSlice } from '../slice';
import { isInTab, NO_TAB, tabs } from '../states';
import type { DonViItem, OTRequest } from '../types';

const idOf = ({ idThemGio }: OTRequest) => String(idThemGio);
const noUnits: DonViItem[] = [];

export default function OTList() {
  useDailySlice(OTListSlice);
  const { filter } = useAppSelector(state => state.OTListReducer);
  const branches = useFetch(loadOTListBranch(), { reloads: false });
  const { data: units = noUnits } = branches;
  const requests = useFetch(loadOTListData(filter));
  const [tab, setTab] = useState(NO_TAB);
  const [filters, setFilters] = useState(false);

  /** Opens a new request, with the units that it can be for. */
  const write = (listDonVi: DonViItem[]) => navigate('OTDetail', { listDonVi, donViID: null });
  const add = {
    label: Strings.screens.Approval.overtimeCreate,
    onPress: () => {
      if (units.length) write(units);
      else dispatch(loadOTListBranch(write));
    },
  };

  // A request may be saved only after the user has returned to the list: reloads the list then.
  const { requesting: sends } = useSliceStatus(OTDetailSlice);
  const sent = useRef(sends);
  const reload = useEffectEvent(requests.reload);
  useEffect(() => {
    if (sent.current && !sends) reload();
    sent.current = sends;
  }, [sends]);

  const sections = useMemo(
    () =>
      sectionsBy(
        (requests.data ?? []).filter(request => isInTab(request, tab)),
        ({ ngayApDung }) => formatDate(ngayApDung, 'YYYY-MM-DD'),
        ({ ngayApDung }) => formatDate(ngayApDung, 'DD/MM/YYYY'),
      ),
    [requests.data, tab],
  );
  const renderRequest = useCallback(
    ({ item }: { item: OTRequest }) => (
      <OTListItem
        request={item}
        onPress={() =>
          navigate('OTDetail', { idThemGio: item.idThemGio, listDonVi: units, donViID: item.donViID })
        }
      />
    ),
    [units],
  );
  return (
    <FeatureScreen
      slice={OTListSlice}
      title={Strings.screens.Approval.overtime}
      right={<FilterIconButton filtered={filter.donViID !== null} onPress={() => setFilters(true)} />}
    >
      <SegmentedHeader listItem={tabs} value={tab} onSelectedItem={id => setTab(id === tab ? NO_TAB : id)} />
      <AppSectionList
        data={sections}
        renderItem={renderRequest}
        keyExtractor={idOf}
        renderItemSeparator={Gap}
        titleSectionStyle={styles.day}
        dataSource={requests}
        nextStep={requests.data && canUpdateOvertime() && add}
      />
      {canUpdateOvertime() && <FloatingButton {...add} />}
      <OTFilterSheet
        visible={filters}
        onClose={() => setFilters(false)}
        filter={filter}
        units={branches}
        onApply={applied => dispatch(OTListSlice.actions.updateOTListState({ filter: applied }))}
      />
    </FeatureScreen>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  day: AppTexts.strong,
  gap: { height: scaleSize(8) },
});
