import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FloatingActions } from '@/components/buttons/FloatingButton';
import { Toggle } from '@/components/buttons/Toggle';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useSliceRecord } from '@/components/documents/sliceRecord';
import { Icon } from '@/components/icons/Icon';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { TabPages } from '@/components/screens/TabPages';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { getKhenThuongTuDongDetail } from '../actions';
import { rewardDecisions } from '../decisions';
import { type RewardKind, rewardKinds } from '../kinds';
import { allows, anyTicked, openRun, totalTicked, withAllTicks, withTick } from '../runs';
import { AutoRewardSlice } from '../slice';
import type { OpenRun, RewardEntry } from '../types';

/** Reads the current run from the store, as rows may keep callbacks from an earlier render. */
function changeTicks({ list }: RewardKind, change: (entries: RewardEntry[]) => RewardEntry[]) {
  const run = AppStore.getState().KhenThuong_TuDong_Reducer.khenThuongDetail;
  if (!run) return;
  const khenThuongDetail = { ...run, [list]: change(run[list]) };
  dispatch(AutoRewardSlice.update({ khenThuongDetail }));
}

interface EntryProps {
  kind: RewardKind;
  entry: RewardEntry;
  /** Missing where the run's state doesn't allow it. */
  onTick?: () => void;
  onPress?: () => void;
}

function Entry({ kind, entry, onTick, onPress }: EntryProps) {
  const ticked = entry.duyet === true;
  const title = kind.title(entry);
  return (
    // Side by side: screen readers don't find a button within another.
    <View style={commonStyles.row}>
      <Toggle
        style={styles.box}
        onPress={onTick}
        disabled={!onTick}
        role="checkbox"
        aria-checked={ticked}
        aria-label={title}
      >
        <Icon
          name={ticked ? 'checkbox' : 'square-outline'}
          size={scaleSize(20)}
          color={ticked ? AppColors.deepAccent : AppColors.grey}
        />
      </Toggle>
      <InfoListItem
        title={title}
        description={kind.description(entry)}
        topRight={`${formatNumber(entry.soTien)}₫`}
        topRightStyle={commonStyles.amount}
        onPress={onPress}
        style={styles.entry}
      />
    </View>
  );
}

function Entries({ kind, run, reload }: { kind: RewardKind; run: OpenRun; reload: () => void }) {
  const { id_Kttd } = run;
  const entries = run[kind.list];
  const canTick = allows(run, 'tick');
  const canCorrect = allows(run, 'correct');
  const renderEntry = useCallback(
    ({ item }: { item: RewardEntry }) => (
      <Entry
        kind={kind}
        entry={item}
        onTick={canTick ? () => changeTicks(kind, held => withTick(held, kind, item)) : undefined}
        onPress={canCorrect ? () => navigate('KhenThuongTuDongUpdate', { ...item, id_Kttd }) : undefined}
      />
    ),
    [kind, canTick, canCorrect, id_Kttd],
  );
  return (
    <>
      <InfoRow
        name={kind.heading}
        description={anyTicked(entries) ? 'Bỏ chọn tất cả' : 'Chọn tất cả'}
        onPressDescription={canTick ? () => changeTicks(kind, withAllTicks) : undefined}
      />
      <View style={styles.total}>
        <Text style={styles.totalText}>Tổng số tiền</Text>
        <Text style={styles.totalText}>{formatNumber(totalTicked(entries))}₫</Text>
      </View>
      <AppFlatList
        data={entries}
        renderItem={renderEntry}
        keyExtractor={entry => String(entry[kind.id])}
        renderItemSeparator={Divider}
        onRefresh={reload}
        footerHeight={scaleSize(90)}
      />
    </>
  );
}

const kindOf = (tab?: string) => rewardKinds.find(kind => kind.tab === tab) ?? rewardKinds[0];

function Run({ id_Kttd, routerName }: App.Routes['KhenThuongTuDongDetail']) {
  const held = useAppSelector(state => state.KhenThuong_TuDong_Reducer);
  const run = openRun(held, { id_Kttd });
  const [tab, setTab] = useState(kindOf(routerName).tab);
  return (
    <DocumentScreen
      slice={AutoRewardSlice}
      title="Chi tiết"
      about={run?.tenKhenThuong}
      dataSource={useSliceRecord(run, getKhenThuongTuDongDetail({ id_Kttd }))}
      renderContent={reload =>
        run && (
          <TabPages
            tabs={rewardKinds.map(({ tab: key, name, waiting }) => ({
              key,
              label: name,
              badge: waiting(run) ? String(formatNumber(waiting(run))) : undefined,
            }))}
            value={tab}
            onChange={setTab}
            renderPage={key => <Entries kind={kindOf(key)} run={run} reload={reload} />}
          />
        )
      }
      decisions={held.asRead && rewardDecisions(held.asRead)}
    >
      {run && allows(run, 'add') && (
        <FloatingActions
          label="Thêm"
          color={AppColors.danger}
          style={styles.add}
          actions={rewardKinds.map(({ add, loai }) => ({
            ...add,
            onPress: () => navigate('KhenThuongTuDongCreate', { id_Kttd, loai }),
          }))}
        />
      )}
    </DocumentScreen>
  );
}

export default function KhenThuongTuDongDetail() {
  const params = useParams<'KhenThuongTuDongDetail'>();
  // If a notification opens another run, the key remounts the screen, which then starts on that run's tab.
  return <Run key={`${params.id_Kttd} ${params.routerName}`} {...params} />;
}

const styles = StyleSheet.create({
  box: { padding: scaleSize(10) },
  entry: { flex: 1, paddingRight: scaleSize(10) },
  total: {
    backgroundColor: AppColors.accent_winform,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: scaleSize(10),
  },
  totalText: AppTexts.strong,
  add: { bottom: scaleSize(80), right: scaleSize(10) },
});
