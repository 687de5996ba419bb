/*
 * Sets headings above quantity lines, passing all props but `heads` on to `QuantityLines`; the
 * side padding equals that of `LineHeads`, which keeps the columns aligned.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { scaleSize } from '@/theme';

import { QuantityLines } from './QuantityLines';

interface Props<Line> extends ComponentProps<typeof QuantityLines<Line>> {
  /** `LineHeads`. */
  heads: ReactNode;
}

/** `QuantityLines` of `LineCells` under their headings. */
export const QuantityTable = <Line,>({ heads, ...lines }: Props<Line>) => (
  <>
    {heads}
    <View style={{ paddingHorizontal: scaleSize(10) }}>
      <QuantityLines {...lines} />
    </View>
  </>
);
