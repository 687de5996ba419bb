import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { Strings } from '@/i18n';
import { isAllOmitted } from '@/services/response/isAllOmitted';
import { AppColors, font, scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';
import { isKnown, type LoadableRows } from '../hooks/useLoad';

/** What the user can do where nothing is. */
export interface NextStep {
  label: string;
  onPress: () => void;
}

interface SignProps {
  text: string;
  nextStep?: NextStep | false;
  style?: StyleProp<ViewStyle>;
}

/** Stands where nothing is, and says why. */
export const EmptyState = ({ text, nextStep, style }: SignProps) =>
  text === '' ? null : (
    <View style={[styles.empty, style]}>
      <Text style={styles.text}>{text}</Text>
      {nextStep && <AppButton {...nextStep} role="do" style={styles.next} />}
    </View>
  );

/** What lists and tables are told about having no rows. */
export interface WhyEmpty {
  /** How the rows are read: with it the list says by itself that it failed, and is read again when pulled down. */
  dataSource?: LoadableRows;
  /** Stands there once it is known that there are none; '' for nothing at all. */
  emptyText?: string;
  /** Stands there as long as nothing can be read, as something has to be chosen first. */
  toChoose?: string | false;
  /** Where no busy sign covers the screen meanwhile. */
  saysLoading?: boolean;
  /** Under the text of an empty list: one that is empty for want of something leads there. */
  nextStep?: NextStep | false;
}

interface NoRowsProps extends WhyEmpty {
  /** What came: rows that tell nothing aren't drawn, but aren't none either. */
  rows?: unknown;
  onRefresh?: () => void;
  /** The platform's list gives it: in one that grows upwards the text would stand on its head without it. */
  style?: StyleProp<ViewStyle>;
}

/** In place of the rows of a list: why there are none, and what can be done about it. */
export const DataPlaceholder = ({ style, ...why }: NoRowsProps) => (
  <EmptyState {...signOf(why)} style={style} />
);

function signOf({
  dataSource,
  rows,
  emptyText,
  toChoose,
  saysLoading,
  nextStep,
  onRefresh = dataSource?.reload,
}: NoRowsProps): SignProps {
  const again = (label: string) => onRefresh && { label, onPress: onRefresh };
  if (dataSource && !isKnown(dataSource)) {
    if (dataSource.state === 'failed') return { text: Strings.common.notLoaded, nextStep: again('Thử lại') };
    if (dataSource.state === 'loading') return { text: saysLoading ? Strings.common.loading : '' };
    return { text: toChoose || '' };
  }
  if (isAllOmitted(rows) || isAllOmitted(dataSource?.data))
    return { text: Strings.common.notKnown, nextStep: again('Tải lại') };
  // Those that say nothing of their own may have rows by now.
  const step = nextStep ?? (emptyText === undefined && again('Tải lại'));
  return { text: emptyText ?? Strings.common.emptyList, nextStep: step };
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  next: { paddingHorizontal: scaleSize(24) },
  text: { ...font(14, 'regular', AppColors.deepGrey), margin: scaleSize(20), textAlign: 'center' },
});
