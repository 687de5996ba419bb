import { type ComponentProps, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { heightShare, scaleSize } from '@/theme';

import { ButtonBar } from '../buttons/ButtonBar';
import type { Answer } from '../documents/replyNotice';
import { useForm } from '../hooks/useForm';
import { BottomSheet } from '../layers/BottomSheet';
import { ExitRow } from '../layers/ExitRow';
import { EmptySign } from '../lists/EmptySign';
import { BusyAndError } from '../screens/BusyAndError';
import { meansDecimals } from './decimals';
import { quantitiesToSend, quantityOf } from './quantities';
import { QuantityLines } from './QuantityLines';
import { type Entered, useTypedLines } from './useTypedLines';

interface Options<Line> extends Pick<
  ComponentProps<typeof QuantityLines<Line>>,
  'rule' | 'renderLine' | 'labelOf' | 'placeholderOf' | 'editable'
> {
  title: string;
  /** What the way out is called. */
  exit: string;
  button: string;
  /** Above the lines. */
  heading?: ReactNode;
  /** In place of the lines, where there are none. */
  emptyText?: string;
  /** Gets the lines that would be sent. */
  canSend: (lines: Line[], offered: Line[]) => boolean;
  /** Why these lines can't be sent, whatever their quantities. */
  refuse?: (lines: Line[]) => string | undefined;
  /** The sheet is closed by such a refusal, not only by a send. */
  closesRefused?: boolean;
  send: (lines: Line[], onSuccess: (reply: Answer) => void) => AppAction | undefined;
  onSent: (reply: Answer) => void;
  /** Away for the moment, such as while a failure is told. */
  hidden?: boolean;
}

interface Offer<Line> {
  lines: readonly Line[];
  /** What was scanned or opened: what is typed belongs to that. */
  about: string | number;
}

/**
 * A sheet that asks how much of each line is taken: `offer` opens it with lines, and the screen draws it as `sheet`. It
 * is away while they are sent, and back with what was typed where that wasn't stored.
 */
export function useQuantitySheet<Line extends object>(options: Options<Line>) {
  const [offered, setOffered] = useState<Offer<Line> & { count: number }>();
  return {
    offer: (lines: readonly Line[], about: Offer<Line>['about']) =>
      setOffered(last => ({ lines, about, count: (last?.count ?? 0) + 1 })),
    sheet: offered && <QuantitySheet key={offered.count} {...options} offered={offered} />,
  };
}

function QuantitySheet<Line extends object>({
  offered,
  title,
  exit,
  button,
  heading,
  emptyText = Strings.common.emptyList,
  canSend,
  refuse,
  closesRefused,
  send,
  onSent,
  hidden,
  ...rows
}: Options<Line> & { offered: Offer<Line> }) {
  const { rule, labelOf } = rows;
  const [open, setOpen] = useState(true);
  const close = () => setOpen(false);
  const form = useForm<{ entered: Entered<Line> }>(
    { entered: {} },
    {
      about: offered.about,
      send: async (): Promise<AppAction | undefined> => {
        const { lines: sent, refusal: tooMuch } = quantitiesToSend(lines, rule);
        const refusal = tooMuch ?? refuse?.(sent);
        if (refusal !== undefined) {
          if (closesRefused && !tooMuch) {
            form.revert();
            close();
          }
          return void dialogs.tell('Lỗi', refusal, 'error');
        }
        if (!rule.lengths && !(await meansDecimals(sent.map(line => line[rule.field])))) return;
        return send(sent, reply => {
          close();
          onSent(reply);
        });
      },
    },
  );
  const [lines, setLines] = useTypedLines(form, 'entered', offered.lines, { keyOf: line => [labelOf(line)] });
  return (
    <>
      <BusyAndError busy={form.sending} />
      <BottomSheet
        visible={open && !form.sending && !hidden}
        onClose={close}
        form={form}
        label={title}
        header={<ExitRow title={title} exit={exit} onClose={close} />}
        scrolls={false}
        style={styles.sheet}
      >
        {heading}
        <ScrollView style={styles.lines} keyboardShouldPersistTaps="handled">
          {lines.length === 0 && <EmptySign text={emptyText} />}
          <QuantityLines
            {...rows}
            lines={lines}
            // One label after the other: no press where there is only this to type.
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
  sheet: { height: heightShare(80), padding: scaleSize(12) },
  lines: { flex: 1, marginVertical: scaleSize(8) },
});
