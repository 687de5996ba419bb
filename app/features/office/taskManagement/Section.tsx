import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Row } from '@/components/rows/Row';
import { AppColors, AppTexts, scaleSize } from '@/theme';

interface Props {
  icon: string;
  label: string;
  /** A short value at the right. */
  value?: string;
  /** Opens the form that changes the value. */
  onPress?: () => void;
  /** Name of what a press does, shown in place of the chevron. */
  action?: string;
  /** A longer one below. */
  text?: string;
  children?: ReactNode;
}

/** A fact about a task: press its heading to change it. */
export const Section = ({ icon, label, value, onPress, action, text, children }: Props) => (
  <View style={styles.section}>
    <Row
      style={styles.head}
      onPress={onPress}
      role={onPress ? 'button' : 'heading'}
      aria-label={value ? `${label}: ${value}` : label}
    >
      <Icon name={icon} size={22} color={AppColors.secondary2} />
      <Text style={[AppTexts.heading, styles.label]}>{label}</Text>
      {!!value && <Text style={styles.value}>{value}</Text>}
      {action ? (
        <Text style={styles.action}>{action}</Text>
      ) : (
        onPress && <Icon name="chevron-down" size={20} color={AppColors.secondary2} />
      )}
    </Row>
    {!!text && (
      <Text style={styles.text} onPress={onPress}>
        {text}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  // Overlaps the bottom line of the section above, so that there is only one line.
  section: { borderTopColor: AppColors.lineDivider, borderTopWidth: 1, marginTop: -1 },
  head: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(10),
    minHeight: scaleSize(48),
    paddingVertical: scaleSize(4),
  },
  label: { flexGrow: 1, flexShrink: 1 },
  value: { ...AppTexts.body, flexShrink: 1, textAlign: 'right' },
  text: { ...AppTexts.body, paddingBottom: scaleSize(12) },
  action: AppTexts.link,
});
