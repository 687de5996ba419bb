import { StyleSheet, Text, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { useFontScale } from '@/components/hooks/useFontScale';
import { TickBox } from '@/components/rows/CheckRow';
import { AppColors, AppMetrics, AppTexts, commonStyles, scaleSize } from '@/theme';

import type { Step } from './rules';
import { texts } from './texts';
import type { GembaHandlerItem } from './types';

interface Props {
  handlers: GembaHandlerItem[];
  /** Whether the user may tick the boxes of this handler. */
  mayStep: (maNS_ID: number) => boolean;
  onStep: (handler: GembaHandlerItem, step: Step, status: boolean) => void;
}

const steps = [
  {
    step: 'accept',
    name: texts.acceptCol,
    isTicked: (handler: GembaHandlerItem) => handler.trangThaiXacNhan,
  },
  { step: 'done', name: texts.doneCol, isTicked: (handler: GembaHandlerItem) => handler.trangThaiXuLy },
] as const;

/** Who has accepted a finding, and who has mended it. */
export function HandlerTable({ handlers, mayStep, onStep }: Props) {
  const width = scaleSize(70) * useFontScale(1.4);
  return (
    <View>
      <View style={[styles.row, styles.head]}>
        <Text style={[AppTexts.onColour, styles.name]}>{texts.handlers.toUpperCase()}</Text>
        {steps.map(({ name }) => (
          <Text key={name} style={[AppTexts.onColour, styles.heading, { width }]}>
            {name.toUpperCase()}
          </Text>
        ))}
      </View>
      {handlers.map((handler, index) => {
        const { maNS_ID, hoTen, tenChucVu } = handler.user;
        return (
          <View key={index} style={styles.row}>
            <View style={styles.name}>
              <Text style={AppTexts.strong}>{hoTen.trim()}</Text>
              <Text style={AppTexts.caption}>{tenChucVu.trim()}</Text>
            </View>
            {steps.map(({ step, name, isTicked }) => {
              const ticked = isTicked(handler);
              return (
                <Toggle
                  key={step}
                  style={[styles.step, { width }, !mayStep(maNS_ID) && styles.off]}
                  disabled={!mayStep(maNS_ID)}
                  onPress={() => onStep(handler, step, !ticked)}
                  role="checkbox"
                  aria-checked={ticked}
                  aria-label={`${name}: ${hoTen}`}
                >
                  <TickBox ticked={ticked} />
                </Toggle>
              );
            })}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...commonStyles.linedRow, minHeight: AppMetrics.thumb },
  head: { backgroundColor: AppColors.secondary2, minHeight: scaleSize(36) },
  name: { flex: 1, paddingHorizontal: scaleSize(10), paddingVertical: scaleSize(4) },
  step: { alignItems: 'center', justifyContent: 'center', minHeight: AppMetrics.thumb },
  heading: { textAlign: 'center' },
  off: { opacity: 0.5 },
});
