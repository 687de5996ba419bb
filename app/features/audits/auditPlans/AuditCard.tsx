/*
 * Draws one audit as a card: a block with its first day, then title, status chip and labelled
 * lines, and below them whatever the caller adds. The children sit outside the pressable row, so
 * their buttons are laid out apart from the card's own press. The class marks are separate pieces
 * that lists put in as the value of a line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Row } from '@/components/rows/Row';
import { type State, StateChip } from '@/components/rows/StateChip';
import { AppColors, AppTexts, commonStyles, font, inkOn, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';

import type { Badge } from './classes';

interface Props {
  title: string;
  state?: State;
  /** First day of the audit. */
  day: string;
  /**
   * The label doubles as the React key, so it must be unique within a card.
   */
  lines: [label: string, value: ReactNode][];
  onPress?: () => void;
  /** Under it: what can be done about the audit. */
  children?: ReactNode;
}

function DayBlock({ day }: Pick<Props, 'day'>) {
  // An empty day is turned into null, which dayjs holds to be invalid.
  const date = dayjs(day || null);
  // The empty block keeps its width, so the texts of this card stay in line with those of its
  // neighbours.
  if (!date.isValid()) return <View style={styles.day} />;
  return (
    <View style={styles.day}>
      <Text style={font(20, 'bold', AppColors.secondary2)}>{date.format('DD')}</Text>
      <Text style={AppTexts.caption}>{date.locale('en').format('MMM').toUpperCase()}</Text>
    </View>
  );
}

/** An audit on any of the lists. */
export const AuditCard = ({ title, state, day, lines, onPress, children }: Props) => (
  <View style={styles.card}>
    <Row style={styles.body} onPress={onPress}>
      <DayBlock day={day} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={styles.title}>{title}</Text>
          {state && <StateChip {...state} />}
        </View>
        {lines.map(([label, value]) => (
          <Text key={label} style={AppTexts.note}>
            {label}: <Text style={styles.value}>{value}</Text>
          </Text>
        ))}
      </View>
    </Row>
    {children}
  </View>
);

interface MarkProps extends Pick<Badge, 'color'> {
  children: ReactNode;
}

/**
 * Without a colour the text keeps its plain style. The non-breaking spaces widen the coloured
 * background on both sides, and `inkOn` picks the text colour to go with it.
 */
export const ClassMark = ({ color, children }: MarkProps) => (
  <Text style={[styles.mark, color !== undefined && { backgroundColor: color, color: inkOn(color) }]}>
    {'\u00a0'}
    {children}
    {'\u00a0'}
  </Text>
);

/**
 * No class means no mark at all, rather than an empty coloured patch.
 */
export const ClassBadge = ({ xepLoai, color }: Badge) =>
  xepLoai ? <ClassMark color={color}>{xepLoai}</ClassMark> : null;

/** Around the cards of a list. */
export const auditCards = { padding: scaleSize(10) };

const styles = StyleSheet.create({
  card: {
    ...commonStyles.card,
    overflow: 'hidden',
  },
  body: { columnGap: scaleSize(10), flexDirection: 'row', padding: scaleSize(10) },
  day: { alignItems: 'center', width: scaleSize(38) },
  texts: { flex: 1, rowGap: scaleSize(3) },
  head: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row' },
  title: { ...AppTexts.heading, flex: 1 },
  value: AppTexts.rowTitle,
  mark: AppTexts.strong,
});
