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
import { useMarkUnsaved } from '../unsaved/unsavedTracker';
import type { CriteriaForm, Filled, Left } from './useCriteriaForm';

type Refusal = string | false | undefined;

/** A button that stores what was filled in. */
export interface Save<Row, Head = object> extends Pick<BarButton, 'label' | 'fill'> {
  /** What it stores, where that isn't all: a second check has rows of its own. */
  part?: { rows: (row: Row) => boolean; head?: boolean };
  /** Why a criterion can't go out as it stands. It is marked until that is mended. */
  refuseRow?: (row: Row) => Refusal;
  /** Why the sheet can't. */
  validate?: (filled: Filled<Row, Head>) => Refusal;
  /** Asks before it goes out, by `dialogs.ask`. */
  ask?: (filled: Filled<Row, Head>) => Promise<boolean>;
  /**
   * The action that stores it, and tells `stored` that it has, with the id that a new record got and what is left. None where
   * it can't go out yet.
   */
  send: (
    filled: Filled<Row, Head>,
    stored: (id?: number, left?: Left<Row>) => void,
  ) => AppAction | Promise<AppAction | undefined>;
  /** Goes out though nothing was changed, as where a draft is confirmed. */
  unchanged?: boolean;
}

const tellSaved = () => AppGlobals.showToast({ type: 'success', text1: 'Lưu thành công' });

function filledBy<R, Row, Head>(
  sheet: CriteriaForm<R, Row, Head>,
  part: Save<Row>['part'],
): Filled<Row, Head> {
  const { id, rows, changed, headChanged, baseVersions } = sheet;
  // It can be pressed once the sheet is there, and its head with it.
  const head = sheet.head as Head;
  if (!part) return { id, rows, changed, head, isChanged: sheet.isChanged, baseVersions };
  const changedOfIt = changed.filter(part.rows);
  const isChanged = changedOfIt.length > 0 || (part.head === true && headChanged);
  return { id, rows: rows.filter(part.rows), changed: changedOfIt, head, isChanged, baseVersions };
}

/** Each reason once, however many criteria have it, and none that is told of the whole sheet already. */
function reasonsOf(whole: Refusal, ofRows: Refusal[]) {
  const others = [...new Set(ofRows)].filter(reason => !(whole && reason && whole.includes(reason)));
  return [whole, ...others].filter(Boolean).join('\n');
}

/** What of a sheet is on its way to the back end. */
interface Sending<Row, Head> {
  rows: readonly Row[];
  /** Missing where it stays as it is. */
  head: Head | undefined;
  /** It has been stored but for what is left, and the record has this id. */
  taken?: { id?: number; left?: Left<Row> };
}

/** Nothing was changed that isn't among what is sent. */
const isAll = <R, Row, Head>({ rows, head }: Sending<Row, Head>, sheet: CriteriaForm<R, Row, Head>) =>
  sheet.changed.every(row => rows.includes(row)) && (!sheet.headChanged || sheet.head === head);

/** How a sheet is saved: as it stands, once at a time, and nothing of it is lost where that is refused or fails. */
export function useSaving<R, Row, Head>(
  sheet: CriteriaForm<R, Row, Head>,
  saves: Save<Row, Head>[],
  { told = tellSaved, show }: { told?: () => void; show: (row: Row) => void },
) {
  const [unconfirmed, setTried] = useState<{ refusalOf?: (row: Row) => Refusal }>({});
  const [onItsWay, setOnItsWay] = useState<Sending<Row, Head>>();

  // What is on its way is told of wherever the user goes, and what may be stored is there when he comes back.
  useMarkUnsaved(onItsWay ? !isAll(onItsWay, sheet) : sheet.isChanged && !sheet.unconfirmed);

  const sent = useRef<Sending<Row, Head>>(undefined);
  const { sending: isSending, press } = useSend<string>({
    wasUnconfirmed: sheet.unconfirmed !== undefined,
    actionOf: async label => {
      const { part, refuseRow, validate, ask, send, unchanged } = saves.find(save => save.label === label)!;
      const filled = filledBy(sheet, part);
      if (!filled.isChanged && !unchanged) {
        // What belongs to another part, or couldn't go out, stays.
        if (!sheet.canRevert) sheet.cancel();
        return undefined;
      }

      const refusalOf = (row: Row) => (part?.rows(row) ?? true) && refuseRow?.(row);
      setTried({ refusalOf });
      const refused = filled.rows.filter(refusalOf);
      if (refused.length) show(refused[0]);
      const reasons = reasonsOf(validate?.(filled), refused.map(refusalOf));
      if (reasons) return void dialogs.tell('', reasons, 'warning');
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
      setTried({});
      told();
    },
  });
  const cancel = () =>
    confirmDiscard(
      sheet.canRevert,
      () => {
        sheet.cancel();
        setTried({});
      },
      sheet.unconfirmed !== undefined,
    );
  // Stored without its criteria, a sheet would count as done.
  const offered = sheet.rows.length ? saves : [];
  const buttons = offered.map(({ label, fill = AppColors.orangeMVA, part, unchanged }): BarButton => ({
    label,
    fill,
    // Where there is no filling in to end, it would do nothing.
    disabled: isSending || (sheet.stays && !unchanged && !filledBy(sheet, part).isChanged),
    onPress: () => {
      Keyboard.dismiss();
      press(label);
    },
  }));
  const { buttonCancel: label } = Strings.common;
  if (!sheet.stays) buttons.push({ label, fill: AppColors.deepGrey, disabled: isSending, onPress: cancel });
  return { buttons, refusalOf: unconfirmed.refusalOf };
}
