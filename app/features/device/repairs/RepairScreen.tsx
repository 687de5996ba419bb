import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { type RecordRow, RecordRows } from '@/components/documents/RecordRows';
import { type Answer, replyNotice } from '@/components/documents/replyNotice';
import type { Reply } from '@/components/hooks/useReply';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyForm } from '@/components/screens/ReplyForm';
import { useOutdated } from '@/components/unsaved/outdated';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { PartLine } from '../PartLine';
import { DeviceSlice } from '../slice';
import type { MachineName, SparePartItem } from '../types';
import { useNote } from '../useNote';
import { isOver, type Stage } from './stages';

export interface Work<UsedPart> {
  machine: MachineName;
  stage: Stage;
  rows: RecordRow[];
  note: string;
  parts: readonly UsedPart[];
}

type Stored = (answer: Answer) => void;

interface Props<UsedPart> {
  title: string;
  reply: Pick<Reply<unknown>, 'reply' | 'state' | 'reload'>;
  /** What the reply tells, once it is there. */
  work: Work<UsedPart> | undefined;
  /** The names of its two steps. */
  begin: string;
  finish: string;
  /** What the mechanic writes down, on the page or in a sheet that ends the repair. */
  note: { label: string; inSheet?: boolean };
  store: (stage: 'begun' | 'done', note: string, onStored: Stored) => AppAction | undefined;
  quantityOf: (part: UsedPart) => number;
  onAddPart: () => void;
  remove: (part: UsedPart, onRemoved: Stored) => AppAction;
}

/** A repair in a mechanic's hands: taken, given its spare parts and handed back. */
export function RepairScreen<UsedPart extends SparePartItem>({
  title,
  reply,
  work,
  begin,
  finish,
  note,
  store,
  quantityOf,
  onAddPart,
  remove,
}: Props<UsedPart>) {
  const [ending, setEnding] = useState(false);
  const { stage = 'cancelled', note: stored = '', parts = [], rows = [] } = work ?? {};
  const { form, send, ...typed } = useNote(stored);
  const isOutdated = useOutdated() !== undefined;
  const tellAndReload = async (answer: Answer) => {
    await replyNotice(answer);
    reply.reload();
  };
  const go = (to: 'begun' | 'done') =>
    send((text, onTaken) =>
      store(to, text, answer => {
        onTaken();
        setEnding(false);
        void tellAndReload(answer);
      }),
    );
  const addPart = () =>
    isOver(stage)
      ? void dialogs.tell('Cảnh báo', 'Trạng thái sửa chữa đã hoàn thành hoặc bị hủy', 'warning')
      : onAddPart();
  const removePart = async (part: UsedPart) => {
    if (isOver(stage)) return void dialogs.tell('Cảnh báo', 'Công việc đã hoàn thành', 'warning');
    if (await dialogs.ask('Cảnh báo', 'Bạn muốn xóa?', ['Xóa', 'Hủy']))
      dispatch(remove(part, answer => void tellAndReload(answer)));
  };
  const field = (
    <AppTextInput
      label={note.label}
      grows={!note.inSheet}
      style={styles.note}
      inputProps={{
        value: typed.note,
        onChangeText: typed.type,
        editable: stage === 'begun',
        autoFocus: note.inSheet,
      }}
    />
  );
  return (
    <FeatureScreen
      slice={DeviceSlice}
      title={title}
      about={work && phrase`${work.machine.tenTaiSan} ${work.machine.soMay}`}
    >
      <ReplyForm of={reply} refreshControl={pullToRefresh(reply.reload)}>
        {work && (
          <>
            <InfoRow name={work.machine.tenTaiSan} description={work.machine.soMay} />
            <RecordRows rows={rows} />
            {!note.inSheet && field}
            <InfoRow name="Phụ tùng đã cấp" description="Thêm phụ tùng" onPressDescription={addPart} />
            {parts.map((part, place) => (
              <PartLine
                key={place}
                part={part}
                quantity={quantityOf(part)}
                onRemove={() => void removePart(part)}
              />
            ))}
          </>
        )}
      </ReplyForm>
      {work && stage !== 'cancelled' && (
        <ButtonBar
          buttons={[
            { label: begin, disabled: form.sending || stage !== 'asked', onPress: () => go('begun') },
            {
              label: finish,
              disabled: form.sending || stage !== 'begun',
              onPress: () => (note.inSheet ? setEnding(true) : go('done')),
            },
          ]}
        />
      )}
      <BottomSheet visible={ending} onClose={() => setEnding(false)} title={note.label} form={form}>
        {field}
        <AppButton
          label="Lưu lại"
          role="do"
          disabled={form.sending || isOutdated}
          onPress={() => go('done')}
        />
      </BottomSheet>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ note: { padding: scaleSize(10) } });
