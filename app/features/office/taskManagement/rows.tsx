/*
 * Draws the entries of task lists: tasks, requests and groups. All of them fill in one shared
 * card, which has an icon, a name, and room for content below the name and at the right edge.
 * Tasks and requests begin with a sign for their progress, groups with a list icon. The rows hold
 * no state and leave it to `onPress` what opening means.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';

import type { Progress } from './types';

interface CardProps {
  icon: ReactNode;
  name: string;
  onPress: () => void;
  /** Under the name. */
  children?: ReactNode;
  right?: ReactNode;
}

/**
 * The whole card is one button. The middle column takes the width that is left, so `right` stays
 * at the edge however short the name is, and a long name is cut after four lines.
 */
const Card = ({ icon, name, onPress, children, right }: CardProps) => (
  <TouchableOpacity style={styles.card} activeOpacity={0.8} onPress={onPress} role="button">
    {icon}
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={4}>
        {name}
      </Text>
      {children}
    </View>
    {right}
  </TouchableOpacity>
);

/**
 * Typed as a full record, so a new `Progress` value doesn't compile until it has a sign here.
 * `text` isn't drawn; it is the label of the icon.
 */
const signs: Record<Progress, { icon: string; color: string; text: string }> = {
  RUNNING: { icon: 'ellipse-outline', color: AppColors.black, text: 'Đang làm' },
  PENDING: { icon: 'arrow-up-circle', color: AppColors.yellow2, text: 'Chờ phê duyệt' },
  SUCCESS: { icon: 'checkmark-circle', color: AppColors.success, text: 'Đã hoàn thành' },
};

/** Takes its own presses: who means to tick a task off doesn't want to open it. */
const ProgressSign = ({ progress = 'RUNNING' }: { progress?: Progress }) => {
  // The press ends here with an empty handler instead of opening the card. Since there is nothing
  // to operate, the sign can't take focus and is announced as an image.
  const { icon, color, text } = signs[progress];
  return (
    <Pressable style={styles.sign} onPress={() => undefined} focusable={false} role="img" aria-label={text}>
      <Icon name={icon} size={25} color={color} />
    </Pressable>
  );
};

interface RowProps {
  name: string;
  /**
   * Shown as `RUNNING` when left out.
   */
  progress?: Progress;
  onPress: () => void;
}

export const TaskRow = ({ name, progress, onPress }: RowProps) => (
  <Card
    icon={<ProgressSign progress={progress} />}
    name={name}
    onPress={onPress}
    right={<Icon name="star-outline" size={20} color={AppColors.yellow2} style={styles.star} />}
  >
    <View style={styles.facts}>
      <Text style={AppTexts.note}>4 trên 7</Text>
      <Icon name="calendar-outline" size={13} color={AppColors.red} />
      <Text style={styles.date}>T.4, 4 Th11</Text>
    </View>
  </Card>
);

/**
 * `status` is text to show as it is, and isn't derived from `progress`: the caller has to pass two
 * values that agree.
 */
export const TaskRequestRow = ({ name, progress, status, onPress }: RowProps & { status: string }) => (
  <Card icon={<ProgressSign progress={progress} />} name={name} onPress={onPress}>
    <Text style={styles.status}>{status}</Text>
  </Card>
);

/** A group of tasks; opens its own list. */
export const TaskGroupRow = ({
  name,
  note = '4 trên 7',
  onPress,
}: Pick<RowProps, 'name' | 'onPress'> & { note?: string }) => (
  <Card
    icon={<Icon name="list-outline" size={25} color={AppColors.secondary} style={styles.sign} />}
    name={name}
    onPress={onPress}
  >
    <Text style={AppTexts.note}>{note}</Text>
  </Card>
);

/**
 * `sign` pads the progress sign and the list icon of a group alike. Both icons have size 25, so
 * names start at the same distance from the edge in a list that mixes tasks and groups.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderColor: AppColors.lightGrey,
    borderRadius: scaleSize(3),
    borderWidth: 0.5,
    flexDirection: 'row',
    minHeight: scaleSize(56),
    paddingVertical: scaleSize(5),
  },
  sign: { padding: scaleSize(10) },
  texts: { flex: 1, gap: scaleSize(5), paddingRight: scaleSize(10) },
  name: AppTexts.label,
  facts: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(5) },
  date: AppTexts.alarm,
  star: { padding: scaleSize(10) },
  status: { ...font(13, 'italic', AppColors.secondary2), textAlign: 'right' },
});
