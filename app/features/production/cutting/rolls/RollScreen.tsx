import type { ComponentProps } from 'react';
import { Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { ButtonAction } from '@/components/buttons/headerButtons';
import { FigureStrip, type StripFigure } from '@/components/rows/FigureStrip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { FormScrollView } from '@/platform/keyboard';
import { AppTexts, commonStyles } from '@/theme';
import { formatNumberWithDecimal } from '@/utils/numbers';

import type { useRollScan } from './useRollScan';

interface Props extends Pick<ComponentProps<typeof FeatureScreen>, 'slice' | 'title' | 'about' | 'children'> {
  /** Missing where no other roll can take its place. */
  scan: ReturnType<typeof useRollScan> | false;
  /** In metres, to the millimetre: the next roll is cut by them. Blank where nothing is left. */
  rests: (Omit<StripFigure, 'value'> & { value: number })[];
  /** Its label is known, but nothing is left on it. */
  isUsedUp: boolean;
  /** Missing where it is only looked at. */
  onSave: (() => void) | false;
  sending: boolean;
}

/** At the foot: what is left of the roll stays in sight. */
export const tellOfRoll = (type: 'success' | 'error', text1: string) =>
  AppGlobals.showToast({ type, text1, position: 'bottom' });

/** The frame of the forms for a cut roll: what is left of it stays in view, and its label can be scanned. */
export const RollScreen = ({ scan, rests, isUsedUp, onSave, sending, children, ...frame }: Props) => (
  <FeatureScreen
    {...frame}
    right={
      // A roll scanned while the one before is on its way would take its place.
      scan &&
      !sending && <ButtonAction iconName="qr-code-outline" label="Quét mã QR cây vải" onPress={scan.open} />
    }
  >
    <FigureStrip
      figures={rests.map(rest => ({
        ...rest,
        value: rest.value ? formatNumberWithDecimal(rest.value, 3) : '',
      }))}
    />
    <FormScrollView contentContainerStyle={commonStyles.form}>
      {isUsedUp && (
        <Text style={AppTexts.alarm} role="alert">
          Cây vải này đã cắt hết.
        </Text>
      )}
      {children}
    </FormScrollView>
    {onSave && (
      <ButtonBar
        buttons={[
          scan && scan.isForNext && !sending
            ? { label: 'Quét cây tiếp theo', onPress: scan.open }
            : { label: Strings.common.buttonSave, disabled: sending, onPress: onSave },
        ]}
      />
    )}
    {scan && scan.scanner}
  </FeatureScreen>
);
