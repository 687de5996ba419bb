import { type BarButton, ButtonBar } from '@/components/buttons/ButtonBar';
import { useAsk } from '@/components/hooks/useAsk';
import { GatherScreen } from '@/components/scan/GatherScreen';
import { dialogs } from '@/notices/dialogs';

import { scanQRCode } from './requests';
import { codeOf } from './rules';
import { CottonDiagramSlice } from './slice';
import type { CottonRoll, ScannedRoll } from './types';

interface Props {
  rolls: CottonRoll[];
  /** Reads what a roll is held against; without it none is looked up. */
  prepare?: () => Promise<boolean>;
  onFound: (roll: ScannedRoll) => void;
  /** Goes on with the rolls. */
  button: BarButton;
}

/** Reads the labels of rolls one after another into a list. */
export function RollScan({ rolls, prepare, onFound, button }: Props) {
  const ask = useAsk();
  const lookUp = async (code: string) => {
    if (prepare && !(await prepare())) return;
    await ask(
      scanQRCode(code, ({ result }) => {
        if (result) onFound(result);
        else void dialogs.tell('Thông báo', 'Không tìm thấy cây bông có mã này', 'warning');
      }),
    );
  };
  return (
    <GatherScreen
      slice={CottonDiagramSlice}
      title="Quét QRCode"
      count={rolls.length}
      unit="cây"
      isHeld={code => rolls.some(roll => codeOf(roll) === code)}
      onCode={lookUp}
    >
      <ButtonBar buttons={[button]} />
    </GatherScreen>
  );
}
