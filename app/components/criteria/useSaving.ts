import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { writeKindOf } from '@/store/watchers';
import { AppColors } from '@/theme';

import type { BarButton } from '../buttons/ButtonBar';
import { useSend } from '../hooks/useSend';
import { confirmDiscard } from '../unsaved/confirmDiscard';
import { confirmResend } from '../unsaved/draftSlots';
import { useMarkUnsaved } from '../unsaved/unsavedTracker';
import type { CriteriaForm, Filled, Left } from './useCriteriaForm';

type Refusal = string | false | undefined;

/** A button that stores what was filled in. */
export interface Save<Row, Head = object> extends Pick<BarButton, 'label' | 'fill'> {
  /** Which part of the sheet this button saves, if not all of it: a second check, for example, has its own rows. */
  part?: { rows: (row: Row) => boolean; head?: boolean };
  /**
   * Returns why a criterion can't be sent as it is. The reason stays above the criterion until the user has
   * corrected it.
   */
  validateRow?: (row: Row) => Refusal;
  /** Returns why the sheet as a whole can't be sent. */
  validate?: (filled: Filled<Row, Head>) => Refusal;
  /** Asks the user for confirmation before sending, with `dialogs.ask`. */
  ask?: (filled: Filled<Row, Head>) => Promise<boolean>;
  /**
   * Returns the action that saves the sheet, or nothing if it can't be sent yet. On success the action calls
   * `stored`, with the ID of a new record and what is `left` to save.
   */
  send: (
    filled: Filled<Row, Head>,
    stored: (id?: number, left?: Left<Row>) => void,
  ) => AppAction | Promise<AppAction | undefined>;
  /** Sends the sheet even if nothing has changed, for example to confirm a draft. */
  unchanged?: boolean;
}

/** `isAll` is false if photos are left to be uploaded. */
export const tellSaved = (isAll: boolean) =>
  AppGlobals.showToast(
    isAll
      ? { type: 'success', text1: 'Lưu thành công' }
      : { type: 'info', text1: 'Đã lưu, trừ ảnh chưa gửi được' },
  );

function filledBy<R, Row, Head>(
  sheet: CriteriaForm<R, Row, Head>,
  part: Save<Row>['part'],
): Filled<Row, Head> {
  const { id, rows, changed, headChanged, baseVersions } = sheet;
  // The save buttons appear only after loading, so there is a `head`.
  const head = sheet.head as Head;
  if (!part) return { id, rows, changed, head, isChanged: sheet.isChanged, baseVersions };
  const changedOfIt = changed.filter(part.rows);
  const isChanged = changedOfIt.length > 0 || (part.head === true && headChanged);
  return { id, rows: rows.filter(part.rows), changed: changedOfIt, head, isChanged, baseVersions };
}

/** Joins the reasons, each only once, and without those that `whole` contains already. */
function reasonsOf(whole: Refusal, ofRows: Refusal[]) {
  const others = [...new Set(ofRows)].filter(reason => !(whole && reason && whole.includes(reason)));
  return [whole, ...others].filter(Boolean).join('\n');
}

/** Part of a sheet that is in flight. */
interface Sending<Row, Head> {
  rows: readonly Row[];
  /** Missing if this save doesn't include the head. */
  head: Head | undefined;
  /** Set once the back end has saved it: the record's ID, and what is `left` to save. */
  taken?: { id?: number; left?: Left<Row> };
}

/** Whether the save in flight includes all of the user's changes. */
const isAll = <R, Row, Head>({ rows, head }: Sending<Row, Head>, sheet: CriteriaForm<R, Row, Head>) =>
  sheet.changed.every(row => rows.includes(row)) && (!sheet.headChanged || sheet.head === head);

/**
 * Buttons that save a sheet or cancel editing. Only one save runs at a time; if it is rejected or fails, the
 * input stays.
 */
export function useSaving<R, Row, Head>(
  sheet: CriteriaForm<R, Row, Head>,
  saves: Save<Row, Head>[],
  { told = tellSaved, show }: { told?: (isAll: boolean) => void; show: (row: Row) => void },
) {
  const [attempt, setAttempt] = useState<{ refusalOf?: (row: Row) => Refusal }>({});
  const [onItsWay, setOnItsWay] = useState<Sending<Row, Head>>();

  // The user can leave without a warning while changes are in flight, as the result is shown on any screen, or
  // unconfirmed, as they are kept as a draft.
  useMarkUnsaved(onItsWay ? !isAll(onItsWay, sheet) : sheet.isChanged && !sheet.unconfirmed);

  const sent = useRef<Sending<Row, Head>>(undefined);
  const { sending: isSending, press } = useSend<string>({
    wasUnconfirmed: sheet.unconfirmed !== undefined,
    actionOf: async label => {
      const { part, validateRow, validate, ask, send, unchanged } = saves.find(save => save.label === label)!;
      const filled = filledBy(sheet, part);
      if (!filled.isChanged && !unchanged) {
        // Nothing to send: ends editing, unless another part has changes, or some can't be sent.
        if (!sheet.canRevert) sheet.cancel();
        return undefined;
      }

      const refusalOf = (row: Row) => (part?.rows(row) ?? true) && validateRow?.(row);
      setAttempt({ refusalOf });
      const refused = filled.rows.filter(refusalOf);
      if (refused.length) show(refused[0]);
      const reasons = reasonsOf(validate?.(filled), refused.map(refusalOf));
      if (reasons) return void dialogs.tell('', reasons, 'warning');
      if (!(await confirmResend(sheet.draftSlot))) return undefined;
      if (ask && !(await ask(filled))) return undefined;

      const sending: Sending<Row, Head> = {
        rows: filled.rows,
        head: !part || part.head ? filled.head : undefined,
      };
      const action = await send(filled, (id, left) => {
        sending.taken = { id, left };
      });
      if (!action) return undefined;
      sent.current = sending;
      setOnItsWay(sending);
      sheet.sent({ rows: filled.rows, head: filled.head }, writeKindOf(action));
      return action;
    },
    onEnd: (end, change) => {
      const { rows, head, taken } = sent.current!;
      setOnItsWay(undefined);
      if (!taken) return sheet.failed(end === 'unconfirmed' ? end : 'failed', change);
      sheet.accept(rows, head, taken.id, taken.left);
      setAttempt({});
      told(!taken.left?.length);
    },
  });
  const cancel = () =>
    confirmDiscard(
      sheet.canRevert,
      () => {
        sheet.cancel();
        setAttempt({});
      },
      sheet.unconfirmed !== undefined,
    );
  // No save buttons if there are no criteria: a sheet saved without them would count as done.
  const offered = sheet.rows.length ? saves : [];
  const buttons = offered.map(({ label, fill = AppColors.orangeMVA, part, unchanged }): BarButton => ({
    label,
    fill,
    // Disabled if there are no changes; in a sheet with a cancel button it would at least end editing.
    disabled: isSending || (sheet.stays && !unchanged && !filledBy(sheet, part).isChanged),
    onPress: () => {
      Keyboard.dismiss();
      press(label);
    },
  }));
  const { buttonCancel: label } = Strings.common;
  if (!sheet.stays) buttons.push({ label, fill: AppColors.deepGrey, disabled: isSending, onPress: cancel });
  return { buttons, refusalOf: attempt.refusalOf };
}
