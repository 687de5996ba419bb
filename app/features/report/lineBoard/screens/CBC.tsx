/*
 * Draws the board of a sewing line from a chain of choices, each narrowing the next: unit, team,
 * day and item code. State holds just what the user pressed; the unit, team and item code in force
 * are worked out at each render, with a default when the pressed one is not in the list. Team and
 * day lead to the item codes, and these to the request of the open view, either the clusters'
 * output or the hour marks. A reload by the clock or after a sync goes to that same view.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { FigureChart } from '@/components/charts/FigureChart';
import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';
import { scaleSize, screenHeight } from '@/theme';
import { hasRight } from '@/utils/PermissionHelpers';

import { rights } from '../../rights';
import { texts } from '../../texts';
import { clustersFigure } from '../board';
import { HourTable } from '../HourTable';
import * as requests from '../requests';

/**
 * This is a function, called while rendering, so the right is looked up then and not when the
 * module loads.
 */
const isAdminCBC = hasRight(rights.lineBoard);

const views = [
  { id: 'clusters', name: 'Năng suất' },
  { id: 'hours', name: 'Mốc giờ' },
] as const;

/** Reloads every half hour, as new hour marks begin then and the board may stay open. */
function useEachHalfHour(reload: () => void) {
  // Nothing is taken from this call, but the number below is worked out during a render, so
  // without a regular one an untouched board would not notice that half an hour has begun.
  useMinuteTick();
  // Counts half hours since the epoch, 1,800,000 ms each: 5,399,999 ms gives 2 and 5,400,000 ms
  // gives 3.
  const half = Math.floor(Date.now() / 1_800_000);
  // Starts at the current half hour, so the first run of the effect finds no difference and does
  // not reload right after mounting.
  const seen = useRef(half);
  // The caller passes a new `reload` at each render, bound to the view then open. The effect event
  // calls the latest one without making it a dependency, which would run the effect at each
  // render.
  const readAgain = useEffectEvent(reload);
  useEffect(() => {
    if (seen.current !== half) readAgain();
    seen.current = half;
  }, [half]);
}

/** How the clusters of a sewing line do with one item code on one day. */
export default function CBC() {
  const { donviID } = useUser();
  const [day, setDay] = useDay();
  const [view, setView] = useState<(typeof views)[number]['id']>('clusters');
  // Ids the user pressed, which may be missing from the lists now loaded. Read `unit`, `team` and
  // `run` below for what is in force.
  const [chosen, choose] = useState<{ unit?: number; team?: number; run?: number }>({});

  const places = useFetch(requests.getReportCBCDonViPhongBan(), { reloads: false });
  const units = places.data?.donvi ?? [];
  // The pressed unit goes first, then the user's own, then the first of the list; it is undefined
  // until the places have loaded.
  const unit =
    units.find(({ donViID }) => donViID === chosen.unit) ??
    units.find(({ donViID }) => donViID === donviID) ??
    units[0];
  // Teams belong to a unit by its code `maDonVi`, not by the numeric `donViID` that the choice is
  // kept by.
  const teams = (places.data?.phongban ?? []).filter(({ maDonVi }) => maDonVi === unit?.maDonVi);
  const team = teams.find(({ phongBanID }) => phongBanID === chosen.team) ?? teams[0];
  const ngay = day.format('DD/MM/YYYY');
  const items = useFetch(team && requests.getReportCBCMaHang(team.phongBanID, ngay));
  const runs = items.data?.data ?? [];
  // A pressed item code survives a change of day. If the new day lacks it, the first one is shown,
  // and returning to the earlier day finds the pressed one again.
  const run = runs.find(({ id }) => id === chosen.run) ?? runs[0];
  // Just the open view gets a request; the other one's hook is still called, with undefined,
  // because hooks have to run in the same order at each render.
  const clusters = useFetch(
    team && run && view === 'clusters' ? requests.getReportCBCData(run.id, team.phongBanID, ngay) : undefined,
  );
  const hours = useFetch(
    team && run && view === 'hours' ? requests.getReportCBCMocGioCum(team.phongBanID, ngay) : undefined,
  );

  const reload = () => (view === 'hours' ? hours : clusters).reload();
  useEachHalfHour(reload);
  // The sync names the item by its code `maHang`, whereas the figures are asked for by its id.
  // `reload` is handed along so that the open view can be read again.
  const sync = ({ maHang }: requests.Run) => dispatch(requests.syncReportCBCMaHang(maHang, reload));
  // Pressing a unit replaces the whole choice, as teams and item codes of another unit no longer
  // apply; pressing a team keeps the unit but clears the item code. The empty text waits for the
  // list that decides it: the item codes if there is a team, otherwise the places.
  return (
    <FeatureScreen
      title={texts.cbc}
      right={
        isAdminCBC() && run && <ButtonAction iconName="sync" label="Đồng bộ lại" onPress={() => sync(run)} />
      }
    >
      <ChoiceChips
        inLine
        label="Đơn vị"
        read={places}
        entries={units.map(({ donViID, tenTat }) => ({ id: donViID, name: tenTat.trim() }))}
        isChosen={id => id === unit?.donViID}
        onPress={id => choose({ unit: id })}
      />
      <ChoiceChips
        inLine
        label="Tổ may"
        entries={teams.map(({ phongBanID, tenBoPhan }) => ({ id: phongBanID, name: tenBoPhan }))}
        isChosen={id => id === team?.phongBanID}
        onPress={id => choose({ ...chosen, team: id, run: undefined })}
      />
      <View style={styles.bar}>
        <PeriodField
          required
          kind="day"
          label=""
          title="Chọn ngày"
          value={day}
          max="today"
          onChange={setDay}
          style={styles.day}
        />
        <ChoiceChips
          inLine
          label="Xem theo"
          entries={views}
          isChosen={id => id === view}
          onPress={id => setView(id)}
        />
      </View>
      <ChoiceChips
        inLine
        label="Mã hàng"
        read={items}
        entries={runs.map(({ id, maHang }) => ({ id, name: maHang }))}
        isChosen={id => id === run?.id}
        onPress={id => choose({ ...chosen, run: id })}
      />
      {(team ? items.data && !runs.length : places.data) && <EmptyState text="Không có dữ liệu" />}
      {run && view === 'clusters' && (
        <LoadingOrRetry dataSource={clusters} failed="Chưa tải được năng suất" />
      )}
      {clusters.data && (
        <FetchedScroll dataSource={clusters}>
          {({ data }) => (
            <View style={styles.chart}>
              <FigureChart figure={clustersFigure(data)} height={screenHeight * 0.4} />
            </View>
          )}
        </FetchedScroll>
      )}
      {run && view === 'hours' && <HourTable of={hours} run={run.id} />}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  chart: { padding: scaleSize(10) },
  bar: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  day: { flex: 1, marginLeft: scaleSize(10) },
});
