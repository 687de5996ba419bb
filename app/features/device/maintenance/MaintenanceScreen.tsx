/*
 * Lays out a maintenance with its machine, note and jobs, and offers to begin or complete it. The
 * caller supplies the differences: the data as `work`, the requests as `store` and, if needed, a
 * changed message as `told`. A press sends the typed note through `store`, shows the answer and
 * reloads `reply`, from which the caller has to derive the next `work`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { type RecordRow, RecordRows } from '@/components/documents/RecordRows';
import { type ServerMessage, showServerMessage } from '@/components/documents/showServerMessage';
import type { FetchResult } from '@/components/hooks/useFetch';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { RowsInView } from '@/components/lists/RowsInView';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import type { AppAction } from '@/store/createReducer';
import { scaleSize } from '@/theme';
import { sumOf } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { DeviceSlice } from '../slice';
import type { MachineName } from '../types';
import { type TypedNote, useNote } from '../useNote';
import { JobRow } from './JobRow';
import type { Job } from './types';

interface Work {
  machine: MachineName;
  rows: RecordRow[];
  note: string;
  jobs: readonly Job[];
  /**
   * Each flag hides just its own button, so completing doesn't depend on having begun. `ended`
   * also locks the note.
   */
  begun: boolean;
  ended: boolean;
}

interface Props {
  title: string;
  reply: Pick<FetchResult<unknown>, 'data' | 'state' | 'reload'>;
  /** Data from `reply`; undefined until it is loaded. */
  work: Work | undefined;
  /**
   * Builds the action that records a step with the typed note. It has to pass `onStored` on to the
   * request, or the answer is never shown and the screen not reloaded.
   */
  store: (
    step: 'begin' | 'end',
    note: TypedNote,
    onStored: (answer: ServerMessage) => void,
  ) => AppAction | undefined;
  /** Changes the back end's response before it is shown. */
  told?: (answer: ServerMessage) => ServerMessage;
  /** Shown below the jobs. */
  children?: ReactNode;
}

/** Maintenance by a mechanic. Some record it afterwards, so it can be completed without being started. */
export function MaintenanceScreen({ title, reply, work, store, told = answer => answer, children }: Props) {
  const { note, type, sending, send } = useNote(reply.data, work?.note);
  // Returns the handler for a button: `step('end')` sends nothing by itself, only the press does.
  const step = (next: 'begin' | 'end') => () =>
    send(typed =>
      store(next, typed, async answer => {
        // The message comes first, then the reload, which can change the flags and with them the
        // buttons.
        await showServerMessage(told(answer));
        reply.reload();
      }),
    );
  // Jobs of 10, 15 and 5 add up to "30p". It is undefined only while there is no work, so a total
  // of 0 is still shown.
  const minutes = work && sumOf(work.jobs, ({ thoiGianThucHien }) => thoiGianThucHien);
  // A hidden button is `false` here and filtered out. With `begun` true and `ended` false, just
  // the button to complete remains; with both true the list is empty and the bar is left out.
  // Before the data is loaded both entries exist, which is why the bar also checks `work`.
  const buttons = [
    !work?.begun && { label: 'Bắt đầu bảo dưỡng', waits: true, disabled: sending, onPress: step('begin') },
    !work?.ended && { label: 'Hoàn thành bảo dưỡng', waits: true, disabled: sending, onPress: step('end') },
  ].filter(button => button !== false);
  return (
    <FeatureScreen
      slice={DeviceSlice}
      title={title}
      about={work && phrase`${work.machine.tenTaiSan} ${work.machine.soMay}`}
    >
      <FetchedForm dataSource={reply} refreshControl={pullToRefresh(reply.reload)}>
        {work && (
          <>
            <InfoRow
              name={work.machine.tenTaiSan || 'Chi tiết bảo dưỡng:'}
              description={work.machine.soMay}
            />
            <RecordRows rows={work.rows} />
            <AppTextInput
              label="Ghi chú"
              grows
              style={styles.note}
              inputProps={{ value: note, onChangeText: type, editable: !work.ended }}
            />
            <InfoRow
              name="Danh sách công việc:"
              description={minutes === undefined ? undefined : `Thời gian thực hiện: ${minutes}p`}
            />
            <RowsInView rows={work.jobs} renderRow={(job, index) => <JobRow key={index} job={job} />} />
            {children}
          </>
        )}
      </FetchedForm>
      {work && buttons.length > 0 && <ButtonBar buttons={buttons} />}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ note: { padding: scaleSize(10) } });
