import { useState } from 'react';

import type { LoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import type { AskLines } from '@/components/quantities/useQuantitySheet';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';

import { readCode, showWrongCode } from '../codes';
import { getCartonDetailWithQRCode } from '../requests';
import type { Accessory, CartonItem } from '../types';
import { type Packing, usePacking } from './usePacking';

interface Props<Line> extends Packing<Line> {
  /** Loads the accessories to pack, again for each carton, as the one before has taken some of them. */
  read: AskLines<Line>;
}

/** Fills one carton after another: scans its label, and asks for the quantity of each accessory. */
export function PackingScan<Line extends Accessory>({ read, ...packing }: Props<Line>) {
  const [reading, setReading] = useState(false);
  const { pack, sheet } = usePacking(packing);

  const take = async (text: string, ask: LoadOnDemand) => {
    if (readCode(text)?.kind !== 'carton') return showWrongCode();
    setReading(true);
    const found: CartonItem[] = [];
    let isRead = await ask(getCartonDetailWithQRCode(text, ({ result }) => found.push(result)));
    const [carton] = found;
    if (carton) isRead = await ask(read(lines => pack(carton, lines, read)));
    setReading(false);
    return isRead;
  };
  return (
    <FeatureScreen title="Quét QRCode" busy={reading}>
      <ScanView onCode={take} />
      {sheet}
    </FeatureScreen>
  );
}
