import { StyleSheet, View } from 'react-native';

import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';

import { AppButton } from '../AppButton';
import { dialogs } from '../dialogs';
import { replyNotice, type Reply } from './replyNotice';

export interface Decision<T> {
  label: string;
  color?: string;
  /** Which records offer it at all; missing means every one. */
  visible?: (record: T) => boolean;
  disabled?: (record: T) => boolean;
  /** Asked before sending; `yes` and `no` name the answers. */
  question?: { title: string; text: string; yes?: string; no?: string };
  /** The action that sends it, with what to call once the back end has answered. */
  send: (record: T, onSuccess: (reply: Reply) => void) => AppAction;
}

interface Props<T> {
  /** The record the screen was opened for; nothing can be decided before it is there. */
  record: T | undefined;
  decisions: Decision<T>[];
  /** A send is running. */
  busy?: boolean;
  /** After the user has read the back end's answer. */
  onDecided: () => void;
}

/** The buttons under a document. */
export function DecisionBar<T>({ record, decisions, busy, onDecided }: Props<T>) {
  const offered = record === undefined ? [] : decisions.filter(({ visible }) => visible?.(record) ?? true);
  if (record === undefined || !offered.length) return null;
  const decide = async ({ question, send }: Decision<T>) => {
    if (question) {
      const { title, text, yes, no = 'Cancel' } = question;
      if (!(await dialogs.ask(title, text, [yes, no]))) return;
    }
    dispatch(send(record, reply => void replyNotice(reply).then(onDecided)));
  };
  return (
    <View style={styles.bar}>
      {offered.map(decision => (
        <AppButton
          key={decision.label}
          label={decision.label}
          disabled={busy || decision.disabled?.(record)}
          onPress={() => void decide(decision)}
          style={[styles.button, paint(decision.color ?? AppColors.secondary2)]}
          textStyle={styles.label}
        />
      ))}
    </View>
  );
}

const paint = (color: string) => ({ backgroundColor: color, borderColor: color });

const styles = StyleSheet.create({
  bar: {
    backgroundColor: AppColors.white,
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSize(8),
    padding: scaleSize(10),
  },
  button: { flexBasis: '30%', flexGrow: 1 },
  label: { color: AppColors.white, fontSize: scaleSize(14) },
});
