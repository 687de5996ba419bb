import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useForm } from '@/components/hooks/useForm';
import { useReply } from '@/components/hooks/useReply';
import { RowsInView } from '@/components/lists/RowsInView';
import { ReplyForm } from '@/components/screens/ReplyForm';
import { askToDrop } from '@/components/unsaved/leaving';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { perform } from '@/store/dispatch';
import { commonStyles } from '@/theme';

import { type Edits, unstored, withAdded, withEdit, withoutRow, withTakenBack } from './edits';
import { PositionRow } from './PositionRow';
import { newPosition, positions, refusePositions, shownPositions } from './positions';
import { deletePosition, getPositions, getStaffOfLine, savePositions } from './requests';
import type { Position } from './types';

interface Props {
  /** Missing until one is chosen. */
  line: number | undefined;
  /** Chooses another line by what it is given, which asks first where something here isn't stored. */
  renderChoice: (leave: (goOn: () => void) => void) => ReactNode;
}

const once = { reloads: false };
const editsOf = (versions: readonly { edits: Edits<Position> }[]) => versions.map(({ edits }) => edits);

/** The positions of a line, to be filled in. */
export function LinePositions({ line, renderChoice }: Props) {
  const read = useReply(line === undefined ? undefined : getPositions(line), once);
  const staff = useReply(line === undefined ? undefined : getStaffOfLine(line), once);
  const stored = read.reply ?? [];
  const form = useForm<{ edits: Edits<Position> }>(
    { edits: [] },
    {
      about: line ?? null,
      send: ({ edits }, _, known) => {
        const refusal = refusePositions(rows);
        if (refusal) return void dialogs.tell('', refusal, 'warning');
        const versions = editsOf(known);
        return savePositions(line!, withTakenBack(positions, stored, edits, versions), versions, () => {
          read.change(() => rows.map(({ row }) => row));
          form.load({ edits: [] });
          read.reload();
        });
      },
    },
  );
  const { value, change, unsaved, sending, submit } = form;
  const rows = shownPositions(stored, value.edits, editsOf(form.known));
  const takeIn = useEffectEvent((positionsNow: Position[]) => {
    form.load(({ edits }) => ({ edits: unstored(positions, positionsNow, edits, editsOf(form.known)) }));
    // It may have turned out to be stored.
    form.fill({});
  });
  useEffect(() => {
    if (read.reply) takeIn(read.reply);
  }, [read.reply]);

  const remove = async ({ key, stored: held }: (typeof rows)[number]) => {
    if (!(await dialogs.ask('Xác nhận xoá vị trí nhân sự', '', ['OK', 'CANCEL']))) return;
    if (held) {
      if (!(await perform(deletePosition(line!, held.soTT)))) return;
      read.change(all => all.filter(({ soTT }) => soTT !== held.soTT));
    }
    change(({ edits }) => ({ edits: withoutRow(edits, key) }));
  };
  return (
    <>
      <ReplyForm of={read} contentContainerStyle={commonStyles.form}>
        {renderChoice(goOn => askToDrop(unsaved && !form.doubt, goOn))}
        {read.reply && (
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
      </ReplyForm>
      {read.reply && (
        <ButtonBar
          buttons={[
            {
              label: 'Thêm vị trí',
              role: 'other',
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
