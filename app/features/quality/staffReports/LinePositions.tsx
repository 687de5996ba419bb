/*
 * Loads the positions and staff of one line and lets the user edit, add and delete positions. The
 * form holds only the edits; the rows on screen are worked out at each render from the loaded
 * positions, those edits and the edits in requests that got no response. Saving sends the edits,
 * while deleting a saved position goes to the back end at once. Whenever new positions arrive,
 * edits that they already contain are dropped.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { RowsInView } from '@/components/lists/RowsInView';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { confirmDiscard } from '@/components/unsaved/confirmDiscard';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatchAndWait } from '@/store/dispatch';
import { commonStyles } from '@/theme';

import { type Edits, unstored, withAdded, withEdit, withoutRow, withTakenBack } from './edits';
import { PositionRow } from './PositionRow';
import { newPosition, positions, shownPositions, validatePositions } from './positions';
import { deletePosition, getPositions, getStaffOfLine, savePositions } from './requests';
import type { Position } from './types';

interface Props {
  /** Missing until one is chosen. */
  line: number | undefined;
  /** Renders the choice of another line. It has to call `leave` first, which asks about unsaved changes. */
  renderChoice: (leave: (goOn: () => void) => void) => ReactNode;
}

const once = { reloads: false };
const editsOf = (versions: readonly { edits: Edits<Position> }[]) => versions.map(({ edits }) => edits);

/** The positions of a line, to be filled in. */
export function LinePositions({ line, renderChoice }: Props) {
  const read = useFetch(line === undefined ? undefined : getPositions(line), once);
  const staff = useFetch(line === undefined ? undefined : getStaffOfLine(line), once);
  const stored = read.data ?? [];
  const form = useForm<{ edits: Edits<Position> }>(
    { edits: [] },
    {
      about: line ?? null,
      // Checks the rows as shown, so the position numbers in a refusal match the screen; after a
      // refusal nothing is sent.
      send: ({ edits }, _, known) => {
        const refusal = validatePositions(rows);
        if (refusal) return void dialogs.tell('', refusal, 'warning');
        const versions = editsOf(known);
        return savePositions(line!, withTakenBack(positions, stored, edits, versions), versions, () => {
          // The shown rows replace the loaded ones before the edits are cleared. Otherwise the old
          // values would come back on screen until the reload is done.
          read.change(() => rows.map(({ row }) => row));
          form.setSaved({ edits: [] });
          read.reload();
        });
      },
    },
  );
  const { value, change, unsaved, sending, submit } = form;
  const rows = shownPositions(stored, value.edits, editsOf(form.baseVersions));
  // An effect event reads the latest form state without becoming a dependency, so the effect below
  // runs for new data and not for each edit.
  const takeIn = useEffectEvent((positionsNow: Position[]) => {
    form.setSaved(({ edits }) => ({
      edits: unstored(positions, positionsNow, edits, editsOf(form.baseVersions)),
    }));
    // The reloaded positions may show that an unconfirmed save has succeeded.
    form.fillUntouched({});
  });
  useEffect(() => {
    if (read.data) takeIn(read.data);
  }, [read.data]);

  // A position that is saved has to be deleted on the back end first; if that fails, the row and
  // its edit stay. One that was only added here just loses its edit.
  const remove = async ({ key, stored: held }: (typeof rows)[number]) => {
    if (!(await dialogs.ask('Xác nhận xoá vị trí nhân sự', '', ['OK', 'CANCEL']))) return;
    if (held) {
      if (!(await dispatchAndWait(deletePosition(line!, held.soTT)))) return;
      read.change(all => all.filter(({ soTT }) => soTT !== held.soTT));
    }
    // Needed for saved rows too: an added row that turned out to be saved keeps its edit, and
    // would show again as a new position.
    change(({ edits }) => ({ edits: withoutRow(edits, key) }));
  };
  return (
    <>
      <FetchedForm dataSource={read} contentContainerStyle={commonStyles.form}>
        {renderChoice(goOn => confirmDiscard(unsaved && !form.unconfirmed, goOn))}
        {read.data && (
          <RowsInView
            rows={rows}
            renderRow={row => (
              <PositionRow
                key={row.key}
                position={row.row}
                staff={staff}
                onChange={fields => change(({ edits }) => ({ edits: withEdit(edits, row, fields) }))}
                onDelete={() => void remove(row)}
              />
            )}
          />
        )}
      </FetchedForm>
      {read.data && (
        <ButtonBar
          buttons={[
            {
              label: 'Thêm vị trí',
              role: 'other',
              // With positions 1 and 2 loaded, the new row remembers the keys "1" and "2", so only
              // a position saved later can be taken for it.
              onPress: () =>
                change(({ edits }) => ({
                  edits: withAdded(edits, newPosition, stored.map(positions.keyOf)),
                })),
            },
            { label: Strings.common.buttonSave, disabled: sending || !unsaved, onPress: () => submit() },
          ]}
        />
      )}
    </>
  );
}
