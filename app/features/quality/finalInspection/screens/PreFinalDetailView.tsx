import { useState } from 'react';

import { useParams } from '@/navigation/useParams';
import { coerceTo } from '@/services/response/responseAs';

import { InspectionScreen } from '../InspectionScreen';
import { type AskedRound, preFinalPlan, type Shipment } from '../types';

/**
 * The inspection rounds of a shipment. After each change, the new `key` remounts the screen, which reloads
 * everything.
 */
export default function PreFinalDetailView() {
  const { dataPlan } = useParams<'PreFinalDetailView'>().data;
  const plan = coerceTo(preFinalPlan, dataPlan);
  const [shown, setShown] = useState<{ turn: number; shipment: Shipment; round: AskedRound }>({
    turn: 0,
    shipment: plan,
    round: {},
  });
  return (
    <InspectionScreen
      key={shown.turn}
      plan={plan}
      shipment={shown.shipment}
      round={shown.round}
      isReadOnly={dataPlan.from === 'notification'}
      onShow={(round, shipment = shown.shipment) => setShown({ turn: shown.turn + 1, shipment, round })}
    />
  );
}
