import type { ComponentProps } from 'react';

import { type BarButton, ButtonBar } from '@/components/buttons/ButtonBar';
import { ButtonAction } from '@/components/buttons/headerButtons';
import { FigureStrip, type StripFigure } from '@/components/rows/FigureStrip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles } from '@/theme';
import { formatNumberWithDecimal } from '@/utils/numbers';

import type { useRollScan } from './useRollScan';

interface Props extends Pick<ComponentProps<typeof FeatureScreen>, 'slice' | 'title' | 'about' | 'children'> {
  /** Missing where no other roll can take its place. */
  scan: ReturnType<typeof useRollScan> | false;
  /** In metres, to the millimetre: the next roll is cut by them. */
  rests: (Omit<StripFigure, 'value'> & { value: number })[];
  /** Missing where it is only looked at. */
  button: BarButton | false;
}

/** The frame of the forms for a cut roll: what is left of it stays in view, and its label can be scanned. */
export const RollScreen = ({ scan, rests, button, children, ...frame }: Props) => (
  <FeatureScreen
    {...frame}
    right={scan && <ButtonAction iconName="qr-code-outline" label="Quét mã QR cây vải" onPress={scan.open} />}
  >
    <FigureStrip figures={rests.map(rest => ({ ...rest, value: formatNumberWithDecimal(rest.value, 3) }))} />
    <FormScrollView contentContainerStyle={commonStyles.form}>{children}</FormScrollView>
    {button && <ButtonBar buttons={[button]} />}
    {scan && scan.scanner}
  </FeatureScreen>
);
