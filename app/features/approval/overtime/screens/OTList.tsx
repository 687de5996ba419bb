import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { FilterIconButton } from '@/components/buttons/headerButtons';
import { useReads } from '@/components/hooks/useReads';
import { useReloadOnFocus } from '@/components/hooks/useReloadOnFocus';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { useSliceStatus } from '@/components/screens/BusyAndError';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dispatch, useAppSelector } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { sectionsBy } from '@/utils/sectionsBy';

import { canUpdateOvertime } from '../../permissions';
import { loadOTListBranch, loadOTListData, updateOTListState } from '../actions';
import { type FilterHandle, OTFilterModal } from '../OTFilterModal';
import { OTListItem } from '../OTListItem';
import { OTDetailSlice, OTListSlice } from '../slice';
import { isInTab, NO_TAB, tabs } from '../states';
import { type DonViItem, OT_LIST_GET_LIST_BRANCH, type OTListFilter, type OTRequest } from '../types';

const idOf = ({ idThemGio }: OTRequest) => String(idThemGio);

export default function OTList() {
  const { filter, requesting } = useAppSelector(state => state.OTListReducer);
  const [units, setUnits] = useState<DonViItem[]>([]);
  const [requests, setRequests] = useState<OTRequest[]>([]);
  const [tab, setTab] = useState(NO_TAB);
  const filterModal = useRef<FilterHandle>(null);

  const load = ({ donViID, fromDate, toDate }: OTListFilter) => {
    if (!units.length) dispatch(loadOTListBranch(setUnits));
    setRequests([]);
    dispatch(loadOTListData(donViID, fromDate, toDate, setRequests));
  };
  /** A new request can be for no unit but these. */
  const write = (listDonVi: DonViItem[]) => {
    setUnits(listDonVi);
    navigate('OTDetail', { listDonVi, donViID: null });
  };
  const focused = useIsFocused();
  const { requesting: sends } = useSliceStatus(OTDetailSlice);
  const loadInFront = useEffectEvent(() => {
    if (focused) load(filter);
  });
  // At opening, and when what was sent from a request is stored only after it was left.
  useEffect(() => loadInFront(), [sends]);
  useReloadOnFocus(() => load(filter));
  useReads(OT_LIST_GET_LIST_BRANCH);

  const sections = useMemo(
    () =>
      sectionsBy(
        requests.filter(request => isInTab(request, tab)),
        ({ ngayApDung }) => formatDate(ngayApDung, 'YYYY-MM-DD'),
        ({ ngayApDung }) => formatDate(ngayApDung, 'DD/MM/YYYY'),
      ),
    [requests, tab],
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
      right={<FilterIconButton onPress={() => filterModal.current?.showModal()} />}
    >
      <SegmentedHeader listItem={tabs} value={tab} onSelectedItem={id => setTab(id === tab ? NO_TAB : id)} />
      <AppSectionList
        data={sections}
        renderItem={renderRequest}
        keyExtractor={idOf}
        renderItemSeparator={Gap}
        titleSectionStyle={styles.day}
        listFooter={<View style={styles.footer} />}
        onRefresh={() => load(filter)}
        emptyText={requesting ? '' : Strings.common.emptyList}
      />
      {canUpdateOvertime() && (
        <FloatingButton
          label={Strings.screens.Approval.overtimeCreate}
          onPress={() => {
            if (units.length) write(units);
            else dispatch(loadOTListBranch(write));
          }}
        />
      )}
      <OTFilterModal
        ref={filterModal}
        filter={filter}
        units={units}
        onApply={applied => {
          dispatch(updateOTListState({ filter: applied }));
          load(applied);
        }}
      />
    </FeatureScreen>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  day: AppTexts.strong,
  gap: { height: scaleSize(8) },
  // Keeps the last card clear of the floating button.
  footer: { height: scaleSize(50) },
});
