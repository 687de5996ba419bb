/*
 * Draws a comment that waits for approval, with its author, time and text, and two buttons to
 * accept or delete it. A press dispatches the action with the comment's id at once, without a
 * question first. The row keeps no state of its own: it goes away when the saga has had its
 * request answered and takes the comment out of the stored list.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { LinkifiedText } from '@/components/texts/LinkifiedText';
import { Strings } from '@/i18n';
import { dispatch } from '@/store/dispatch';
import { AppColors, AppMetrics, AppTexts, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { getAvatarSource } from '@/utils/fileUrl';

import { onAcceptComment, onDeleteComment } from './actions';
import type { PendingComment } from './types';

export const PendingCommentRow = ({ comment }: { comment: PendingComment }) => {
  // The id isn't shown; it is what both decisions send, so it must belong to the very comment on
  // display.
  const { id, hoTen, avatarUrl, createTime, noiDung } = comment;
  return (
    <View style={styles.row}>
      <Image source={getAvatarSource(avatarUrl)} style={styles.avatar} resizeMode="contain" />
      <View style={styles.box}>
        <View style={styles.head}>
          <Text style={styles.name}>{hoTen}</Text>
          <Text style={styles.time}>{formatDate(createTime, 'DD/MM/YYYY HH:mm')}</Text>
        </View>
        <LinkifiedText style={styles.text}>{noiDung}</LinkifiedText>
        <View style={styles.decisions}>
          <Decision
            icon="check-circle-o"
            color={AppColors.secondary2}
            label={Strings.screens.admin.accept}
            onPress={() => dispatch(onAcceptComment(id))}
          />
          <Decision
            icon="times-circle-o"
            color={AppColors.red}
            label={Strings.screens.admin.delete}
            onPress={() => dispatch(onDeleteComment(id))}
          />
        </View>
      </View>
    </View>
  );
};

/**
 * What sets the two buttons apart; layout, size and touch area are the same for both.
 */
interface DecisionProps {
  /**
   * A name from the "fa" set that Icon is told to use.
   */
  icon: string;
  /**
   * Colours the icon and the label alike.
   */
  color: string;
  /**
   * Serves as the visible text and as the name that screen readers announce.
   */
  label: string;
  onPress: () => void;
}

/**
 * The icon is small, so hitSlop widens the touch area by 12 on each side. The gap of 50 between
 * the buttons, scaled, keeps the two areas apart, so that a press meant for one doesn't land on
 * the other.
 */
const Decision = ({ icon, color, label, onPress }: DecisionProps) => (
  <TouchableOpacity style={styles.decision} hitSlop={12} onPress={onPress} role="button" aria-label={label}>
    <Icon set="fa" name={icon} size={scaleSize(20)} color={color} />
    <Text style={[styles.decisionLabel, { color }]}>{label}</Text>
  </TouchableOpacity>
);

/**
 * The avatar's radius is half its side, 25 of 50, which makes it a circle. The box takes the width
 * left beside it, and a long name shrinks and wraps so that the time keeps its place in the line.
 */
const styles = StyleSheet.create({
  row: {
    backgroundColor: AppColors.white,
    flexDirection: 'row',
    gap: scaleSize(10),
    paddingHorizontal: AppMetrics.padding,
  },
  avatar: {
    borderColor: AppColors.primary,
    borderRadius: scaleSize(25),
    borderWidth: 1,
    height: scaleSize(50),
    width: scaleSize(50),
  },
  box: {
    backgroundColor: AppColors.disable,
    borderRadius: scaleSize(12),
    flex: 1,
    gap: scaleSize(6),
    padding: scaleSize(12),
  },
  head: { alignItems: 'baseline', flexDirection: 'row', gap: scaleSize(10), justifyContent: 'space-between' },
  name: { ...font(15, 'bold', AppColors.secondary), flexShrink: 1 },
  time: AppTexts.caption,
  text: font(16, 'regular', AppColors.black),
  decisions: {
    flexDirection: 'row',
    gap: scaleSize(50),
    justifyContent: 'flex-end',
    paddingTop: scaleSize(6),
  },
  decision: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(6) },
  decisionLabel: AppTexts.label,
});
