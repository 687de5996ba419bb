import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';
import { AlertCheckIcon, AlertCrossIcon, AlertExclamationIcon } from './AlertIcons';

/** Any other name, such as "info", shows no badge. */
export type AlertIcon = 'success' | 'error' | 'warning' | 'info' | '';

const badges: Partial<Record<AlertIcon, [colour: string, drawing: ReactNode]>> = {
  success: [AppColors.deepAccent, <AlertCheckIcon key="check" />],
  error: [AppColors.danger, <AlertCrossIcon key="cross" />],
  warning: [AppColors.yellow2, <AlertExclamationIcon key="exclamation" />],
};

const LONGEST = 250;
const shortMessage = (message?: string | null) =>
  message && message.length > LONGEST ? `${message.slice(0, LONGEST)}...` : (message ?? '');

interface Action {
  label: string;
  onPress: () => void;
}

interface Props {
  icon: AlertIcon;
  /** Numbers, such as the status of a failed request, aren't shown. */
  title?: string | number;
  message?: string | null;
  /** Name of the record that the message is about, if it isn't the one on the screen. */
  about?: string;
  confirm?: Action;
  cancel?: Action;
}

/** The card of every dialog of the app. */
export function AlertCard({ icon, title, message, about, confirm, cancel }: Props) {
  const [colour, drawing] = badges[icon] ?? [];
  return (
    <View style={styles.place} pointerEvents="box-none">
      <View style={styles.card} role="alert">
        {drawing && <View style={[styles.badge, { backgroundColor: colour }]}>{drawing}</View>}
        <ScrollView style={styles.texts} alwaysBounceVertical={false}>
          {about && <Text style={styles.about}>{about}</Text>}
          {typeof title === 'string' && title.length > 0 && <Text style={styles.title}>{title}</Text>}
          <Text style={styles.message}>{shortMessage(message)}</Text>
        </ScrollView>
        {(confirm || cancel) && (
          <View style={styles.buttons}>
            {cancel && <AppButton colorSet="secondary" {...cancel} style={styles.button} />}
            {confirm && <AppButton {...confirm} style={styles.button} />}
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center', padding: AppMetrics.padding },
  card: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderRadius: scaleSize(16),
    flexShrink: 1,
    minHeight: scaleSize(100),
    padding: scaleSize(20),
  },
  badge: {
    alignItems: 'center',
    borderRadius: scaleSize(20),
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)',
    height: scaleSize(40),
    justifyContent: 'center',
    marginBottom: AppMetrics.padding / 1.5,
    width: scaleSize(40),
  },
  // With a large font size the texts can be higher than the screen: they scroll, so that the buttons stay
  // visible.
  texts: { alignSelf: 'stretch', flexGrow: 0 },
  about: { ...AppTexts.note, marginBottom: scaleSize(10), textAlign: 'center' },
  title: {
    ...AppTexts.heading,
    marginBottom: scaleSize(10),
    textAlign: 'center',
  },
  message: { ...AppTexts.label, textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', marginTop: AppMetrics.padding, width: '100%' },
  button: { flex: 1, marginHorizontal: AppMetrics.padding / 2, marginTop: scaleSize(15), maxWidth: '50%' },
});
