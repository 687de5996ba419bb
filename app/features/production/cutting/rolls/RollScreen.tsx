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
  /** False if no roll can be scanned into the form. */
  scan: ReturnType<typeof useRollScan> | false;
  /** Lengths left of the roll, in metres with three decimals. */
  rests: (Omit<StripFigure, 'value'> & { value: number })[];
  /** Texts of the lengths that the rests are calculated from: the rests are unknown while one is empty. */
  lengths: string[];
  /** The roll was scanned, but nothing is left on it. */
  isUsedUp: boolean;
  /** False if the form is read-only. */
  onSave: (() => void) | false;
  sending: boolean;
}

/** Shown at the bottom, so that it doesn't cover what is left of the roll. */
export const tellOfRoll = (type: 'success' | 'error', text1: string) =>
  AppGlobals.showToast({ type, text1, position: 'bottom' });

/** The frame of the forms for a cut roll: what is left of it stays in view, and its label can be scanned. */
export const RollScreen = ({
  scan,
  rests,
  lengths,
  isUsedUp,
  onSave,
  sending,
  children,
  ...frame
}: Props) => (
  <FeatureScreen
    {...frame}
    right={
      // No scanning while a save is in flight: the scanned roll would replace the one that is being saved.
      scan &&
      !sending && <ButtonAction iconName="qr-code-outline" label="Quét mã QR cây vải" onPress={scan.open} />
    }
  >
    <FigureStrip
      figures={rests.map(rest => ({
        ...rest,
        value: rest.value || lengths.every(Boolean) ? formatNumberWithDecimal(rest.value, 3) : undefined,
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
