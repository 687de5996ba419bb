import { useRoute } from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Strings } from '@/i18n';
import { recordOf } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { scaleSize } from '@/theme';
import type { RecordId } from '@/utils/recordId';

import { ButtonBar } from '../buttons/ButtonBar';
import type { ServerMessage } from '../documents/showServerMessage';
import { useForm } from '../hooks/useForm';
import { useReload } from '../hooks/useReadAgain';
import { BottomSheet } from '../layers/BottomSheet';
import { ExitRow } from '../layers/ExitRow';
import { EmptyState } from '../placeholders/EmptyState';
import { SliceStatusOverlay } from '../screens/SliceStatusOverlay';
import { StaleBanner } from '../unsaved/StaleBanner';
import { meansDecimals } from './decimals';
import { quantitiesToSend, quantityOf } from './quantities';
import { QuantityLines } from './QuantityLines';
import { type Entered, useTypedLines } from './useTypedLines';

interface Options<Line> extends Pick<
  ComponentProps<typeof QuantityLines<Line>>,
  'rule' | 'renderLine' | 'labelOf' | 'placeholderOf' | 'editable'
> {
  title: string;
  /** Label of the button that closes the sheet. */
  exit: string;
  button: string;
  /** Above the lines. */
  heading?: ReactNode;
  /** In place of the lines, where there are none. */
  emptyText?: string;
  /** Identifies a line, for example by its item and colour, so that it keeps its input after a reload. */
  idOf: (line: Line) => RecordId;
  /** Enables the button. `lines` are those that would be sent, `offered` all of them. */
  canSend: (lines: Line[], offered: Line[]) => boolean;
  /** Returns why these lines can't be sent, whatever their quantities. */
  validate?: (lines: Line[]) => string | undefined;
  /** Closes the sheet also if `validate` returns an error. */
  closesRefused?: boolean;
  send: (lines: Line[], onSuccess: (reply: ServerMessage) => void) => AppAction | undefined;
  onSent: (reply: ServerMessage) => void;
  /** Hides the sheet for a while, for example while an error is shown. */
  hidden?: boolean;
  /** Current lines, if the screen loads them itself. */
  newest?: readonly Line[];
}

/** Creates a request that passes its lines to `answer`. */
export type AskLines<Line> = (answer: (lines: readonly Line[]) => void) => AppAction;

interface Offer<Line> {
  lines: readonly Line[];
  /** What was scanned or opened: the draft belongs to it. */
  about: string | number;
  /**
   * Creates the request that reloads the lines, as colleagues take from them, too. Missing if the screen passes
   * `newest`.
   */
  ask?: AskLines<Line>;
}

/**
 * Sheet that asks how much of each line is taken. `offer` opens it with lines, and the screen renders `sheet`.
 * It is hidden while the quantities are being sent, and comes back with the input if they weren't saved.
 */
export function useQuantitySheet<Line extends object>(options: Options<Line>) {
  const [offered, setOffered] = useState<Offered<Line>>();
  return {
    offer: (offer: Offer<Line>) => setOffered({ ...offer, open: true }),
    sheet: offered && (
      <QuantitySheet key={offered.about} {...options} offered={offered} onChange={setOffered} />
    ),
  };
}

interface Offered<Line> extends Offer<Line> {
  open: boolean;
}

interface SheetProps<Line> extends Options<Line> {
  offered: Offered<Line>;
  onChange: (offered?: Offered<Line>) => void;
}

function QuantitySheet<Line extends object>({
  offered,
  onChange,
  title,
  exit,
  button,
  heading,
  emptyText = Strings.common.emptyList,
  canSend,
  validate,
  closesRefused,
  send,
  onSent,
  idOf,
  hidden,
  newest = offered.lines,
  ...rows
}: SheetProps<Line>) {
  const { rule } = rows;
  const { open } = offered;
  const close = () => onChange({ ...offered, open: false });
  useReload(
    offered.ask?.(lines => onChange({ ...offered, lines })),
    open,
  );
  const { name, params } = useRoute();
  const form = useForm<{ entered: Entered<Line> }>(
    { entered: {} },
    {
      // Includes the screen's record, as the same label can be scanned for several bills.
      about: [recordOf(name, params), offered.about].flat(),
      name: 'quantities',
      send: async (): Promise<AppAction | undefined> => {
        const { lines: sent, refusal: tooMuch } = quantitiesToSend(lines, rule);
        const refusal = tooMuch ?? validate?.(sent);
        if (refusal !== undefined) {
          if (closesRefused && !tooMuch) {
            form.reset();
            close();
          }
          return void dialogs.tell('Lỗi', refusal, 'error');
        }
        if (!rule.lengths && !(await meansDecimals(sent.map(line => line[rule.field])))) return;
        return send(sent, reply => {
          form.setSaved({ entered: {} });
          close();
          onSent(reply);
        });
      },
    },
  );
  const [lines, setLines] = useTypedLines(form, 'entered', newest, { keyOf: idOf });
  return (
    <>
      <SliceStatusOverlay busy={form.sending} />
      <BottomSheet
        visible={open && !form.sending && !hidden}
        onClose={close}
        // Unmounts the form once the sheet has closed: an unconfirmed draft then waits for the next scan of the
        // same label.
        onClosed={() => open || onChange()}
        form={form}
        label={title}
        header={<ExitRow title={title} exit={exit} onClose={close} />}
        scrolls={false}
        height={80}
        style={styles.sheet}
      >
        <StaleBanner />
        {heading}
        <ScrollView style={styles.lines} keyboardShouldPersistTaps="handled">
          {lines.length === 0 && <EmptyState text={emptyText} />}
          <QuantityLines
            {...rows}
            lines={lines}
            // Opens the keyboard at once if there is only one quantity to type, as users scan one label after
            // the other.
            autoFocus={rows.editable !== false && lines.length === 1 && quantityOf(lines[0], rule) === 0}
            onChange={setLines}
          />
        </ScrollView>
        <ButtonBar
          buttons={[
            {
              label: button,
              disabled: !canSend(quantitiesToSend(lines, rule).lines, lines),
              onPress: () => form.submit(),
            },
          ]}
        />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: scaleSize(12) },
  lines: { flex: 1, marginVertical: scaleSize(8) },
});
