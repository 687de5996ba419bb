/*
 * Shows one stored round of a shipment's inspection and switches to the editor when a round is
 * opened for change. The owner decides which round and shipment are shown; this screen asks for
 * them through `onShow`, where an empty round means the newest. The loaded detail feeds the
 * overview, the command bar and the Excel report alike. Only the opened round and the visibility
 * of the shipments dialog are state of its own.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { ButtonActionF5 } from '@/components/buttons/headerButtons';
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { dispatch } from '@/store/dispatch';

import { getReport_Excel } from './actions';
import { detailQuery, reportOf } from './record';
import { getAll_DetailData } from './requests';
import { storedForm } from './round';
import { RoundCommandBar } from './RoundCommandBar';
import { type OpenedRound, RoundEditor } from './RoundEditor';
import { RoundOverview } from './RoundOverview';
import { ShipmentRoundsModal } from './ShipmentRoundsModal';
import { PreFinal_FinalSlice } from './slice';
import type { AskedRound, PreFinalPlan, Shipment } from './types';

interface Props {
  plan: PreFinalPlan;
  shipment: Shipment;
  /** The round to show; if empty, the newest. */
  round: AskedRound;
  /**
   * Takes away the command bar and the way to the shipments; the report stays available.
   */
  isReadOnly: boolean;
  /**
   * Without a shipment, the call is about the round alone; the shipments dialog passes the one it
   * saved as well.
   */
  onShow: (round: AskedRound, shipment?: Shipment) => void;
}

/** One round of inspection as it is stored, and the ways to change it. */
export function InspectionScreen({ plan, shipment, round, isReadOnly, onShow }: Props) {
  // While this is set, the editor takes the place of the whole overview; cancelling clears it.
  const [opened, setOpened] = useState<OpenedRound>();
  const [shipments, setShipments] = useState(false);
  // With a round open in the editor there is no query to fetch.
  const of = useFetch(opened ? undefined : getAll_DetailData(detailQuery(plan, shipment, round)));
  const detail = of.data?.results;
  const rounds = detail?.LoadLanKiemTra ?? [];
  const isIt = ({ lanKiemTra }: AskedRound) => lanKiemTra === round.lanKiemTra;
  // The round was deleted by a colleague, or by a request of the user that got no response.
  const isGone = detail !== undefined && round.lanKiemTra !== undefined && !rounds.some(isIt);
  // Reads the latest `onShow` without being a dependency, so a new function from the owner doesn't
  // run the effect again.
  const showNewest = useEffectEvent(() => onShow({}));
  // Say round 3 is asked for and the reply holds 2 and 1: `isGone` becomes true and the owner is
  // asked for the newest. That request names no round, so `isGone` can't hold for it and the
  // effect doesn't loop.
  useEffect(() => {
    if (isGone) showNewest();
  }, [isGone]);
  const frame = {
    slice: PreFinal_FinalSlice,
    title: 'Chi tiết PreFinal/Final',
    about: `${plan.maHang} ${plan.po}`,
  };
  // This return has to stay below the hooks, since React needs them called in the same order at
  // each render.
  if (opened) {
    return (
      <RoundEditor
        frame={frame}
        plan={plan}
        shipment={shipment}
        opened={opened}
        onCancel={() => setOpened(undefined)}
        onStored={onShow}
      />
    );
  }

  // Relies on the newest round coming first in the reply. Without any rounds, `selected` is
  // undefined, and the overview and the command bar have to cope with that.
  const selected = rounds.find(isIt) ?? rounds.at(0);
  // Undefined until the detail has arrived, which also keeps the report button hidden.
  const form = detail && storedForm(detail);
  const shown = { plan, shipment, selected, form };
  const report = () => {
    if (detail && form) dispatch(getReport_Excel(reportOf(form, { plan, shipment }, detail)));
  };
  return (
    <FeatureScreen {...frame} right={form && <ButtonActionF5 iconName="file-excel" onPress={report} />}>
      <FetchedScroll dataSource={of}>
        {({ results }) => (
          <RoundOverview
            {...shown}
            detail={results}
            onChoose={onShow}
            onShipments={isReadOnly ? undefined : () => setShipments(true)}
          />
        )}
      </FetchedScroll>
      {detail && !isReadOnly && (
        <RoundCommandBar {...shown} detail={detail} onOpen={setOpened} onRemoved={() => onShow({})} />
      )}
      <ShipmentRoundsModal
        visible={shipments}
        onClose={() => setShipments(false)}
        plan={plan}
        current={shipment.lanXuat}
        onSaved={next => onShow({}, next)}
      />
    </FeatureScreen>
  );
}
