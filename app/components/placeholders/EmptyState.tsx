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

/** Shown in place of missing content, with the reason. */
export const EmptyState = ({ text, nextStep, style }: SignProps) =>
  text === '' ? null : (
    <View style={[styles.empty, style]}>
      <Text style={styles.text}>{text}</Text>
      {nextStep && <AppButton {...nextStep} role="do" style={styles.next} />}
    </View>
  );

/** Props of lists and tables that explain why there are no rows. */
export interface WhyEmpty {
  /** Load state of the rows. With it the list itself shows failures, and supports pull-to-refresh. */
  dataSource?: LoadableRows;
  /** Text shown once it is known that there are no rows; '' shows none. */
  emptyText?: string;
  /** Text shown while there is no request yet, because the user has to choose something first. */
  toChoose?: string | false;
  /** Shows a text while loading, for screens without a loading indicator. */
  saysLoading?: boolean;
  /** Button below the text of an empty list, for example to the place where the missing entries are added. */
  nextStep?: NextStep | false;
}

interface NoRowsProps extends WhyEmpty {
  /**
   * Rows as received. If the response omits all known fields, the placeholder says that the rows are unknown,
   * not that there are none.
   */
  rows?: unknown;
  onRefresh?: () => void;
  /** Passed by React Native's list: in an inverted one the text would be upside down without it. */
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
  // Lists with the default text offer to reload, as there may be rows by now.
  const step = nextStep ?? (emptyText === undefined && again('Tải lại'));
  return { text: emptyText ?? Strings.common.emptyList, nextStep: step };
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  next: { paddingHorizontal: scaleSize(24) },
  text: { ...font(14, 'regular', AppColors.deepGrey), margin: scaleSize(20), textAlign: 'center' },
});
