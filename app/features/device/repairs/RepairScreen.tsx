import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { type RecordRow, RecordRows } from '@/components/documents/RecordRows';
import { type ServerMessage, showServerMessage } from '@/components/documents/showServerMessage';
import { useAsOpened } from '@/components/hooks/useAsOpened';
import type { FetchResult } from '@/components/hooks/useFetch';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { TextSheet } from '@/components/layers/TextSheet';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { PartLine } from '../PartLine';
import { DeviceSlice } from '../slice';
import type { MachineName, SparePartItem } from '../types';
import { type TypedNote, useNote } from '../useNote';
import { isOver, type Stage } from './stages';

export interface Work<UsedPart> {
  machine: MachineName;
  stage: Stage;
  rows: RecordRow[];
  note: string;
  parts: readonly UsedPart[];
}

type Stored = (answer: ServerMessage) => void;

interface Props<UsedPart> {
  title: string;
  id: number;
  reply: Pick<FetchResult<unknown>, 'data' | 'state' | 'reload'>;
  /** Data from `reply`; undefined until it is loaded. */
  work: Work<UsedPart> | undefined;
  /** Labels of the buttons that start and complete the repair. */
  begin: string;
  finish: string;
  /** Field for the mechanic's note: on the page or, with `inSheet`, in a sheet that completes the repair. */
  note: { label: string; inSheet?: boolean };
  store: (stage: 'begun' | 'done', note: TypedNote, onStored: Stored) => AppAction | undefined;
  quantityOf: (part: UsedPart) => number;
  onAddPart: () => void;
  remove: (part: UsedPart, onRemoved: Stored) => AppAction;
}

/** Repair that a mechanic carries out: start it, add spare parts, complete it. */
export function RepairScreen<UsedPart extends SparePartItem>({
  title,
  id,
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
  const storeOpened = useAsOpened(store, ending);
  const { stage = 'cancelled', parts = [], rows = [] } = work ?? {};
  const typed = useNote(reply.data, work?.note);
  const tellAndReload = async (answer: ServerMessage) => {
    await showServerMessage(answer);
    reply.reload();
  };
  const stepTo =
    (next: 'begun' | 'done', storeIt: typeof store = store) =>
    (note: TypedNote) =>
      storeIt(next, note, answer => {
        setEnding(false);
        void tellAndReload(answer);
      });
  const addPart = () =>
    isOver(stage)
      ? void dialogs.tell('Cảnh báo', 'Trạng thái sửa chữa đã hoàn thành hoặc bị hủy', 'warning')
      : onAddPart();
  const removePart = async (part: UsedPart) => {
    if (isOver(stage)) return void dialogs.tell('Cảnh báo', 'Công việc đã hoàn thành', 'warning');
    if (await dialogs.ask('Cảnh báo', 'Bạn muốn xóa?', ['Xóa', 'Hủy']))
      dispatch(remove(part, answer => void tellAndReload(answer)));
  };
  return (
    <FeatureScreen
      slice={DeviceSlice}
      title={title}
      about={work && phrase`${work.machine.tenTaiSan} ${work.machine.soMay}`}
    >
      <FetchedForm dataSource={reply} refreshControl={pullToRefresh(reply.reload)}>
        {work && (
          <>
            <InfoRow name={work.machine.tenTaiSan} description={work.machine.soMay} />
            <RecordRows rows={rows} />
            {!note.inSheet && (
              <AppTextInput
                label={note.label}
                grows
                style={styles.note}
                inputProps={{ value: typed.note, onChangeText: typed.type, editable: stage === 'begun' }}
              />
            )}
            <InfoRow name="Phụ tùng đã cấp" description="Thêm phụ tùng" onPressDescription={addPart} />
            {parts.map((part, index) => (
              <PartLine
                key={index}
                part={part}
                quantity={quantityOf(part)}
                onRemove={() => void removePart(part)}
              />
            ))}
          </>
        )}
      </FetchedForm>
      {work && stage !== 'cancelled' && (
        <ButtonBar
          buttons={[
            {
              label: begin,
              waits: true,
              disabled: typed.sending || stage !== 'asked',
              onPress: () => typed.send(stepTo('begun')),
            },
            {
              label: finish,
              waits: true,
              disabled: typed.sending || stage !== 'begun',
              onPress: () => (note.inSheet ? setEnding(true) : typed.send(stepTo('done'))),
            },
          ]}
        />
      )}
      <TextSheet
        visible={ending && stage === 'begun'}
        onClose={() => setEnding(false)}
        title={note.label}
        about={id}
        text={work?.note}
        placeholder={note.label}
        button="Lưu lại"
        onSave={(text, _, known) => stepTo('done', storeOpened)({ note: text, known })}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ note: { padding: scaleSize(10) } });
