import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { scaleSize } from '@/theme';

import { LabelValueRow } from '../rows/LabelValueRow';
import { type State, StateChip } from '../rows/StateChip';

export interface RecordRow {
  label: string;
  value?: string | number | null;
  color?: string;
  /** In place of the value. */
  state?: State;
  /** In place of the value, such as a switch. */
  renderValue?: () => ReactNode;
  icon?: string;
  /** Colour of this row's icon, in place of the common `iconColor`. */
  iconColor?: string;
  onPress?: () => void;
}

interface Props {
  rows: (RecordRow | false | null | undefined)[];
  iconColor?: string;
}

/** The fields of a record, one below the other; a row that leads on has a chevron. */
export function RecordRows({ rows, iconColor }: Props) {
  const leadsOn = rows.some(row => row && row.onPress);
  return rows.map(
    (row, index) =>
      row && (
        <LabelValueRow
          // Labels can repeat.
          key={index}
          label={row.label}
          // Values missing in a response arrive as ''. With null the row shows "Chưa có" (none yet).
          value={row.value === '' ? null : row.value}
          valueStyle={row.color !== undefined && { color: row.color }}
          renderDesctiption={row.state ? () => <StateChip {...row.state!} /> : row.renderValue}
          ioniconName={row.icon}
          colorIcon={row.iconColor ?? iconColor}
          onPress={row.onPress}
          hideIconRight={!row.onPress}
          noIconRight={!leadsOn}
          bottomDivider
          style={styles.row}
        />
      ),
  );
}

const styles = StyleSheet.create({
  row: { minHeight: scaleSize(36), paddingLeft: scaleSize(8), paddingRight: scaleSize(6) },
});
