import type { ReactNode } from 'react';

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

import { PositionRow } from './PositionRow';
import { noEdits, refusePositions, withEdit, withEdits, withoutAdded, withoutStored } from './positions';
import { deletePosition, getPositions, getStaffOfLine, savePositions } from './requests';
import type { Position } from './types';

interface Props {
  /** Missing until one is chosen. */
  line: number | undefined;
  /** Chooses another line by what it is given, which asks first where something here isn't stored. */
  renderChoice: (leave: (goOn: () => void) => void) => ReactNode;
}

const once = { reloads: false };

/** The positions of a line, to be filled in. */
export function LinePositions({ line, renderChoice }: Props) {
  const read = useReply<Position[]>(
    answer =>
      line === undefined
        ? undefined
        : getPositions(line, positions => {
            answer(positions);
            form.load(edits => withoutStored(edits, positions));
            // It may have turned out to be stored.
            form.fill({});
          }),
    once,
  );
  const staff = useReply(line === undefined ? undefined : getStaffOfLine(line), once);
  const stored = read.reply ?? [];
  const form = useForm(noEdits, {
    about: line ?? null,
    refuse: edits => refusePositions(stored, edits),
    send: (edits, _, known) =>
      line === undefined
        ? undefined
        : savePositions(line, edits, known, stored, () => {
            read.change(held => withEdits(held, edits));
            form.load(noEdits);
            read.reload();
          }),
  });
  const { value, change, unsaved, sending, submit } = form;

  const remove = async (position: Position) => {
    if (!(await dialogs.ask('Xác nhận xoá vị trí nhân sự', '', ['OK', 'CANCEL']))) return;
    const { soTT } = position;
    if (!stored.some(held => held.soTT === soTT))
      return change(edits => withoutAdded(edits, stored, position));
    if (await perform(deletePosition(line!, soTT)))
      read.change(held => held.filter(one => one.soTT !== soTT));
  };
  return (
    <>
      <ReplyForm of={read} contentContainerStyle={commonStyles.form}>
        {renderChoice(goOn => askToDrop(unsaved && !form.doubt, goOn))}
        {read.reply && (
          <RowsInView
            rows={withEdits(stored, value)}
            renderRow={position => (
              <PositionRow
                key={position.soTT}
                position={position}
                staff={staff}
                onChange={fields => change(edits => withEdit(edits, stored, position, fields))}
                onDelete={() => void remove(position)}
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
                change(({ added }) => ({ added: [...added, { soTheTaiSan: '', maNS_ID: undefined }] })),
            },
            { label: Strings.common.buttonSave, disabled: sending || !unsaved, onPress: () => submit() },
          ]}
        />
      )}
    </>
  );
}
