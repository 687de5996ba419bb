import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Icon } from '@/components/icons/Icon';
import { type State, StateChip } from '@/components/rows/StateChip';
import { AppColors, AppTexts, commonStyles, font, scaleSize } from '@/theme';

type Value = string | number | null | undefined;

interface CardLine {
  icon: string;
  label: string;
  value: Value;
}

interface Props {
  title: string;
  state?: State;
  lines: CardLine[];
  /** Figures in large type, side by side. */
  figures?: { label: string; value: Value }[];
  onPress?: () => void;
  /** Called by the delete button and by a long press; the screen has to ask for confirmation. */
  remove?: { label: string; onPress: () => void };
}

/** Card for a plan, a lay or a roll, on all lists of the cutting room. */
export const RoomCard = ({ title, state, lines, figures = [], onPress, remove }: Props) => (
  <TouchableOpacity
    style={styles.card}
    activeOpacity={onPress ? 0.6 : 1}
    disabled={!onPress && !remove}
    onPress={onPress}
    onLongPress={remove?.onPress}
    role={onPress && 'button'}
  >
    <View style={styles.head}>
      <Text style={styles.title} numberOfLines={3}>
        {title}
      </Text>
      {state && <StateChip {...state} />}
      {remove && <RemoveButton label={remove.label} onPress={remove.onPress} style={styles.remove} />}
    </View>
    {lines.map(({ icon, label, value }) => (
      <View key={label} style={styles.line}>
        <Icon name={icon} size={scaleSize(15)} color={AppColors.secondary2} />
        <Text style={styles.text} numberOfLines={3}>
          {label}: <Text style={styles.value}>{value}</Text>
        </Text>
      </View>
    ))}
    {figures.length > 0 && (
      <View style={styles.figures}>
        {figures.map(({ label, value }) => (
          <View key={label} style={styles.figure}>
            <Text style={styles.number} numberOfLines={1} adjustsFontSizeToFit>
              {value}
            </Text>
            <Text style={AppTexts.caption} numberOfLines={1}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    )}
  </TouchableOpacity>
);

/** Padding around the cards of a list. */
export const cardList = { padding: scaleSize(10) };

const styles = StyleSheet.create({
  card: {
    ...commonStyles.card,
    gap: scaleSize(6),
    padding: scaleSize(10),
  },
  head: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8) },
  title: { ...AppTexts.heading, flex: 1 },
  // Keeps the button's large touch area from pushing the lines apart.
  remove: { margin: -scaleSize(10) },
  line: { flexDirection: 'row', gap: scaleSize(7) },
  text: { ...AppTexts.note, flex: 1 },
  value: AppTexts.rowTitle,
  figures: { borderTopColor: AppColors.lineDivider, borderTopWidth: 1, flexDirection: 'row' },
  figure: { alignItems: 'center', flex: 1, paddingTop: scaleSize(6) },
  number: font(18, 'bold', AppColors.secondary2),
});
