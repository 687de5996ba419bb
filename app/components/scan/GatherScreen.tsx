import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

import { dialogs } from '@/notices/dialogs';
import { AppColors, font } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { InfoRow } from '../rows/InfoRow';
import { FeatureScreen } from '../screens/FeatureScreen';
import type { SignalledSlice } from '../screens/SliceStatusOverlay';
import { ScanView } from './ScanView';

interface CountProps {
  count: number;
  /** What is counted. */
  unit?: string;
}

/** How many there are, in the title bar of a scanner. */
export function ScanCount({ count, unit }: CountProps) {
  const text = [formatNumber(count), unit].filter(Boolean).join(' ');
  return (
    <Text style={styles.count} role="status" aria-label={`Đã quét ${text}`}>
      {text}
    </Text>
  );
}

interface Props extends Partial<CountProps>, Pick<ComponentProps<typeof ScanView>, 'pause'> {
  slice?: SignalledSlice;
  title: string;
  /** Looks up what the code stands for; `gathered` puts that into the list. */
  onCode: ComponentProps<typeof ScanView>['onCode'];
  /** Whether the code was read before: the user is told, and it isn't looked up again. */
  isHeld?: (code: string) => boolean;
  /** Result of the last scanned code, shown above the scanner. */
  last?: string;
  /** Below the scanner, such as the list or a `ButtonBar` that goes on with it. */
  children?: ReactNode;
}

const HELD = 'QR này đã được quét rồi, Vui lòng quét mã khác hoặc dừng quét!';

/** Reads one code after another into a list; the title bar tells how many it holds. */
export const GatherScreen = ({ slice, title, count, unit, pause, onCode, isHeld, last, children }: Props) => (
  <FeatureScreen
    slice={slice}
    title={title}
    right={count !== undefined && <ScanCount count={count} unit={unit} />}
  >
    {last && <InfoRow name={last} />}
    <ScanView
      pause={pause}
      onCode={(code, ask) => (isHeld?.(code) ? dialogs.tell('Cảnh báo', HELD, 'warning') : onCode(code, ask))}
    />
    {children}
  </FeatureScreen>
);

const styles = StyleSheet.create({ count: font(16, 'bold', AppColors.white) });
