import { useState } from 'react';

import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';

import type { AlertIcon } from '../alerts/AlertCard';
import { AlertModal } from '../alerts/AlertModal';
import { type BarButton, ButtonBar } from '../buttons/ButtonBar';
import { useTouchWhile } from '../unsaved/unsavedTracker';
import { type ServerMessage, showServerMessage } from './showServerMessage';

interface Question {
  title: string;
  text: string;
  /** Labels of the two buttons, in place of "OK" and "Cancel". */
  yes?: string;
  no?: string;
  icon?: AlertIcon;
  /** Names the step that the question is about, if several steps use the same text. */
  about?: string;
}

interface RecordButton<T> extends Pick<BarButton, 'label' | 'role' | 'fill'> {
  /** Whether the record has this button; missing means that all records have it. */
  visible?: (record: T) => boolean;
  disabled?: (record: T) => boolean;
}

/** Callbacks for `send`: its action has to call one of them once the back end has saved the decision. */
interface Taken {
  /** Shows the user the back end's message. */
  tell: (answer: ServerMessage) => void;
  /** For responses without a message, or if something else informs the user. */
  done: () => void;
}

export interface Decision<T> extends RecordButton<T> {
  /** Confirmation dialog before sending; a function if only some records need it. */
  question?: Question | ((record: T) => Question | undefined);
  /** The action that sends it; none where the record has no such step. */
  send: (record: T, taken: Taken) => AppAction | undefined;
  /** The screen closes after it. */
  leaves?: boolean;
}

/** Sends nothing itself, but opens a screen or sheet where the user has to enter more first. */
export interface Opening<T> extends RecordButton<T> {
  open: (record: T) => void;
}

interface Props<T> {
  /** The record the screen was opened for; nothing can be decided before it is there. */
  record: T | undefined;
  decisions: (Decision<T> | Opening<T>)[];
  /** A send is running. */
  busy?: boolean;
  /** Called after the user has read the back end's message. */
  onDecided?: (decision: Decision<T>) => void;
}

/** The buttons under a document. */
export function DecisionBar<T>({ record, decisions, busy, onDecided }: Props<T>) {
  const [asked, setAsked] = useState<Question & { action: AppAction }>();
  const offered = record === undefined ? [] : decisions.filter(({ visible }) => visible?.(record) ?? true);
  useTouchWhile(offered.length > 0);
  if (record === undefined || !offered.length) return null;
  const decide = (decision: Decision<T>) => {
    const { send } = decision;
    const question = typeof decision.question === 'function' ? decision.question(record) : decision.question;
    const done = () => onDecided?.(decision);
    const action = send(record, { done, tell: answer => void showServerMessage(answer).then(done) });
    if (!action) void dialogs.tell('Lỗi', 'Hành động không được xác định', 'error');
    else if (!question) dispatch(action);
    else setAsked({ ...question, action });
  };
  return (
    <>
      <ButtonBar
        buttons={offered.map(decision => ({
          label: decision.label,
          role: decision.role,
          fill: decision.fill,
          disabled: busy || decision.disabled?.(record),
          waits: 'send' in decision,
          onPress: () => ('open' in decision ? decision.open(record) : decide(decision)),
        }))}
      />
      <AlertModal
        visible={asked !== undefined}
        icon={asked?.icon ?? 'warning'}
        showTitle
        title={asked?.title}
        message={asked?.text}
        about={asked?.about}
        showConfirmButton
        confirmButtonText={asked?.yes}
        onConfirm={() => {
          setAsked(undefined);
          if (asked) dispatch(asked.action);
        }}
        showCancelButton
        cancelButtonText={asked?.no ?? 'Cancel'}
        onCancel={() => setAsked(undefined)}
      />
    </>
  );
}
