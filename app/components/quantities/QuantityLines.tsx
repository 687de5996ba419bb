import { memo, type ReactNode, useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, font, scaleSize } from '@/theme';
import { asList, type MaybeList } from '@/utils/common';
import { formatNumber, type Numeric } from '@/utils/numbers';

import { NumberField } from '../inputs/NumberField';
import { RowsInView } from '../lists/RowsInView';
import { passedLimits, type QuantityRule, withQuantity } from './quantities';
import { keysOf } from './useTypedLines';

export type EditLines<Line> = (change: (held: Line[]) => Line[]) => void;

interface RowsProps<Line> {
  rule: QuantityRule<Line>;
  /** Content of a line, left of its field. Define it and `rule` outside the component, or all lines re-render. */
  renderLine: (line: Line) => ReactNode;
  /** Screen reader label of a line's field; also tells the lines apart when they are reloaded. */
  labelOf: (line: Line) => string;
  /** Setter of the state that holds the lines until they are saved. Without it the quantities are read-only. */
  onChange?: EditLines<Line>;
  placeholderOf?: (line: Line) => string;
  /** Off where they can't be changed just now. */
  editable?: boolean;
  /** For a single line, which is there to be typed. */
  autoFocus?: boolean;
}

interface Props<Line> extends RowsProps<Line> {
  /** All of them, in a fixed order. */
  lines: MaybeList<Line>;
  /**
   * Whether a search or filter shows the line. A line that is being typed in stays visible: pass the filter as
   * the component's `key`, so that another filter hides it.
   */
  shows?: (line: Line) => boolean;
}

/** Lines with a typed quantity each. `quantitiesToSend` gives what is sent of them. */
export function QuantityLines<Line>({ lines: told, shows = all, ...row }: Props<Line>) {
  const lines = asList(told);
  const keys = keysOf(lines, row.labelOf);
  const [typedIn, setTypedIn] = useState<readonly string[]>([]);
  const onType = useCallback(
    (id: string) => setTypedIn(held => (held.includes(id) ? held : [...held, id])),
    [],
  );
  return (
    <RowsInView
      rows={lines.flatMap((line, index) =>
        shows(line) || typedIn.includes(keys[index]) ? { line, index, id: keys[index] } : [],
      )}
      renderRow={line => <Row key={line.id} {...line} {...row} onType={onType} />}
    />
  );
}

const all = () => true;

interface RowProps<Line> extends RowsProps<Line> {
  line: Line;
  index: number;
  id: string;
  onType: (id: string) => void;
}

function QuantityRow<Line>({
  line,
  index,
  id,
  onType,
  rule,
  renderLine,
  labelOf,
  onChange,
  placeholderOf,
  editable,
  autoFocus,
}: RowProps<Line>) {
  const passed = passedLimits(line, rule);
  const quantity = line[rule.field] as Numeric;
  return (
    <View style={styles.line}>
      <View style={styles.content}>
        <View style={styles.fill}>{renderLine(line)}</View>
        {onChange ? (
          <NumberField
            inLine
            label={labelOf(line)}
            value={quantity}
            placeholder={placeholderOf?.(line)}
            whole={rule.whole}
            editable={editable}
            autoFocus={autoFocus}
            wrong={passed.length > 0}
            onChange={text => {
              onType(id);
              onChange(held =>
                held.map((other, at) => (at === index ? withQuantity(other, rule, text) : other)),
              );
            }}
          />
        ) : (
          <Text style={styles.shown}>{formatNumber(quantity)}</Text>
        )}
      </View>
      {passed.map(({ note }) => (
        <Text key={note} style={styles.note} role="alert">
          {note}
        </Text>
      ))}
    </View>
  );
}

const Row = memo(QuantityRow) as typeof QuantityRow;

const styles = StyleSheet.create({
  line: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    paddingVertical: scaleSize(8),
  },
  content: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row' },
  fill: { flex: 1 },
  // As wide as the field would be.
  shown: { ...font(15, 'medium600'), textAlign: 'right', width: scaleSize(84) },
  note: { ...font(12, 'regular', AppColors.danger), marginTop: scaleSize(4), textAlign: 'right' },
});
