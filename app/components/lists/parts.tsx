import { createContext, memo, type ReactNode, use } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { Strings } from '@/i18n';
import { AppColors, font, scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';
import { RowGuard } from './RowGuard';

const written = new WeakMap<object, string>();

/** The key of items whose list names none. Writing an item out is dear, so it is done once; ids are better. */
export function itemKey(item: unknown, index: number): string {
  const known = item instanceof Object ? written.get(item) : undefined;
  const text = known ?? JSON.stringify(item);
  if (item instanceof Object && !known) written.set(item, text);
  return `${index}_${text}`;
}

type KeyOf<T> = (row: T, index: number) => string;

/** Rows whose ids repeat or are missing would be taken for one another: their place tells them apart. */
export function distinctKeys<T>(rows: readonly T[], keyOf: KeyOf<T>): KeyOf<T> {
  // Holds the place already.
  if (keyOf === itemKey) return keyOf;
  const keys = new Set<string>();
  const repeated = new Set<string>();
  rows.forEach((row, index) => {
    const key = keyOf(row, index);
    (keys.has(key) ? repeated : keys).add(key);
  });
  if (!repeated.size) return keyOf;
  return (row, index) => {
    const key = keyOf(row, index);
    return repeated.has(key) ? `${key} ${index}` : key;
  };
}

interface RowInfo {
  item: any;
  index: number;
  section?: any;
}

interface RowProps {
  info: RowInfo;
  draw: (info: any) => ReactNode;
  /** The platform's `extraData`: what a drawer depends on beside the item. */
  extra: unknown;
}

/** Sections are built anew with every page; rows see of theirs its own fields and how many rows it has. */
function sameSection(a: RowInfo['section'], b: RowInfo['section']) {
  return (
    a === b ||
    (a.data.length === b.data.length &&
      Object.keys({ ...a, ...b }).every(field => field === 'data' || a[field] === b[field]))
  );
}

const Row = ({ info, draw }: Pick<RowProps, 'info' | 'draw'>) => draw(info);

/** The platform draws all rows in view again whenever one changes. Here only those do that have changed. */
export const ListRow = memo(
  ({ info, draw }: RowProps) => (
    <RowGuard item={info.item}>
      <Row info={info} draw={draw} />
    </RowGuard>
  ),
  (a, b) =>
    a.info.item === b.info.item &&
    a.info.index === b.info.index &&
    a.draw === b.draw &&
    a.extra === b.extra &&
    sameSection(a.info.section, b.info.section),
);

export type SeparatorDrawer = (props: any) => ReactNode;

export const SeparatorContext = createContext<SeparatorDrawer>(() => null);

/** One component whatever the drawer: screens write theirs in place, and a new component would be set up anew. */
export const Separator = (props: object) => use(SeparatorContext)(props);

/** What the user can do where nothing is. */
export interface NextStep {
  label: string;
  onPress: () => void;
}

export const tryAgain = (onPress: () => void): NextStep => ({ label: 'Thử lại', onPress });

/** There was nothing, and there may be something by now. */
export const lookAgain = (onPress: () => void): NextStep => ({ label: 'Tải lại', onPress });

/** What lists of sections say that name nothing better. */
export const NO_DATA = 'No data';

/** Unless their screen leads elsewhere, lists that couldn't be read offer another try, and empty ones another look. */
export function stepOf(emptyText: string, nextStep?: NextStep | false, onRefresh?: () => void) {
  if (nextStep || !onRefresh) return nextStep;
  if (emptyText === Strings.common.notLoaded) return tryAgain(onRefresh);
  return [Strings.common.emptyList, NO_DATA].includes(emptyText) && lookAgain(onRefresh);
}

export const emptySign = (text: string, style?: StyleProp<TextStyle>, next?: NextStep | false) =>
  text === '' ? null : (
    <View style={styles.empty}>
      <Text style={[styles.emptyText, style]}>{text}</Text>
      {next && <AppButton {...next} role="do" style={styles.next} />}
    </View>
  );

/** Under the last row: the next ones are on their way, or can be asked for once more. */
export const MoreSign = ({ state, onRetry }: { state: true | 'failed'; onRetry: () => void }) =>
  state === 'failed' ? (
    <AppButton label="Chưa tải được. Thử lại" colorSet="trans" onPress={onRetry} />
  ) : (
    <ActivityIndicator size="large" color={AppColors.primary} style={styles.spinner} />
  );

const styles = StyleSheet.create({
  spinner: { marginBottom: scaleSize(20), marginTop: scaleSize(10) },
  empty: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  next: { paddingHorizontal: scaleSize(24) },
  emptyText: { ...font(14, 'regular', AppColors.deepGrey), margin: scaleSize(20), textAlign: 'center' },
});
