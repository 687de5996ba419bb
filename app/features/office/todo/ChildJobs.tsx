/*
 * Lists the child jobs of a to-do and lets the user tick, edit and remove them. The parent owns
 * the list: changes go up as functions from the held list to the next one, so they build on its
 * state at that time. Ticking and saving both pass through `store`, which picks between updating,
 * creating and keeping the job on the phone. Removal asks first, but only for jobs that have an
 * id.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { Toggle } from '@/components/buttons/Toggle';
import { useForm } from '@/components/hooks/useForm';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { TickBox } from '@/components/rows/CheckRow';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch } from '@/store/dispatch';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { submitDeleteChildTodo } from './actions';
import { type Job, JobFields } from './JobFields';
import { submitCreateChildTodo, submitUpdateChildTodo } from './requests';
import { fullTime, given, isOverdue, isSameJob, namesOf, validateTodo, withJob, withoutJob } from './rules';
import type { TodoChildJob } from './types';

interface Props {
  jobs: TodoChildJob[];
  onChange: (change: (jobs: TodoChildJob[]) => TodoChildJob[]) => void;
}

/**
 * Stores a job and hands it over as it is stored. Those of a to-do that isn't saved yet stay on the phone until it
 * is.
 */
const store = (job: TodoChildJob, known: TodoChildJob[], onStored: (job: TodoChildJob) => void) => {
  // The order of the checks matters: a job with an id is updated even if it has a parent too. One
  // with only a parent is created, and one with neither is handed straight back.
  if (job.id) return submitUpdateChildTodo(job, known, onStored);
  // The answer is used only for its id; the other fields stay as they were entered. With the id
  // set, the next change to this job takes the update path.
  if (job.parent) return submitCreateChildTodo(job, ({ id }) => onStored({ ...job, id }));
  onStored(job);
};

export function ChildJobs({ jobs, onChange }: Props) {
  const [edited, setEdited] = useState<TodoChildJob>();

  // Builds a changed copy and leaves the shown job alone; the list takes it over in the callback.
  // Ticking stamps the present time in milliseconds, unticking clears the stamp.
  const tick = (job: TodoChildJob) => {
    const hoanThanh = !job.hoanThanh;
    const changed = { ...job, hoanThanh, thoiGianHoanThanh: hoanThanh ? Date.now() : undefined };
    const action = store(changed, [job], stored => onChange(held => withJob(held, stored)));
    // For a job that stays on the phone `store` returns nothing and has already called back, so
    // there is nothing to dispatch.
    if (action) dispatch(action);
  };
  const remove = async (job: TodoChildJob) => {
    const leave = () => onChange(held => withoutJob(held, job));
    // Without an id there is no stored job to delete, so it leaves the list at once and without a
    // question.
    if (!job.id) return leave();
    const { title, message } = Strings.screens.todo.askDelete;
    if (await dialogs.ask(title, message)) dispatch(submitDeleteChildTodo(job.id, leave));
  };
  return (
    <>
      {jobs.map(job => (
        <View
          key={job.id ? `id ${job.id}` : `new ${job.tempId}`}
          style={[styles.row, isOverdue(job) && styles.late]}
        >
          <Toggle
            style={styles.side}
            onPress={() => tick(job)}
            role="checkbox"
            aria-checked={job.hoanThanh}
            aria-label={phrase`Hoàn thành ${job.tenCongViec}`}
          >
            <TickBox ticked={job.hoanThanh} />
          </Toggle>
          <TouchableOpacity style={styles.texts} onPress={() => setEdited(job)} role="button">
            <Text style={AppTexts.strong}>{job.tenCongViec}</Text>
            <Text style={AppTexts.note}>{fullTime(job.thoiGianKetThuc)}</Text>
            <Text style={AppTexts.note}>{namesOf(job.nguoiThucHien)}</Text>
          </TouchableOpacity>
          <RemoveButton label={phrase`Xóa ${job.tenCongViec}`} onPress={() => void remove(job)} />
        </View>
      ))}
      {edited && (
        <JobEditor
          job={jobs.find(job => isSameJob(job, edited)) ?? edited}
          onClose={() => setEdited(undefined)}
          onStored={job => onChange(held => withJob(held, job))}
        />
      )}
    </>
  );
}

interface EditorProps {
  job: TodoChildJob;
  onClose: () => void;
  onStored: (job: TodoChildJob) => void;
}

/** Stays open until the back end has taken the job. */
export function JobEditor({ job, onClose, onStored }: EditorProps) {
  // Turns form values back into a job. The job is spread first so that fields the form doesn't
  // know, such as id and parent, survive while entered ones win. `tenViec` becomes `tenCongViec`,
  // and the times become milliseconds.
  const jobOf = ({ tenViec, ...entered }: Job): TodoChildJob => ({
    ...job,
    ...entered,
    tenCongViec: tenViec,
    thoiGianBatDau: entered.thoiGianBatDau.valueOf(),
    thoiGianKetThuc: entered.thoiGianKetThuc.valueOf(),
  });
  // The reverse of `jobOf`: the name gets the form's field name and the stored times pass through
  // `given` to become the form's date values. A field added to one must be added to the other, or
  // it is lost on the way.
  const begun: Job = {
    tenViec: job.tenCongViec,
    nguoiThucHien: job.nguoiThucHien,
    thoiGianBatDau: given(job.thoiGianBatDau),
    thoiGianKetThuc: given(job.thoiGianKetThuc),
    thoiGianLam1Ngay: job.thoiGianLam1Ngay,
  };
  // Only a job with an id passes its present values as `newest`. The draft is told apart by parent
  // and then by id, by `tempId` for a named job without an id, or by "new". So a job with id 12
  // uses 12, while an unnamed one without an id uses "new" whatever its `tempId`.
  const form = useForm(begun, {
    newest: job.id ? begun : undefined,
    // All jobs that have no name yet share one draft.
    about: [job.parent, job.id || (job.tenCongViec && job.tempId) || 'new'],
    validate: validateTodo,
    // `known` holds form values like `entered`, so both go through `jobOf` before `store` sees
    // them.
    send: (entered, _, known) =>
      store(jobOf(entered), known.map(jobOf), stored => {
        // Runs only in the callback of `store`; until then the editor stays open with what was
        // entered.
        onClose();
        onStored(stored);
      }),
  });
  const { value, change, errors, submit } = form;
  return (
    <SlideUpModal
      form={form}
      modalVisible
      title={Strings.screens.todo.childJob}
      titleRight="Lưu"
      onSaveModal={() => submit()}
      onExitModal={onClose}
      childComponent={
        <FormScrollView contentContainerStyle={styles.page}>
          <JobFields job={value} onChange={change} refusal={errors.title} />
        </FormScrollView>
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { padding: scaleSize(14) },
  row: {
    ...commonStyles.card,
    flexDirection: 'row',
  },
  late: { backgroundColor: `${AppColors.red}26`, borderColor: AppColors.red },
  side: { alignItems: 'center', justifyContent: 'center', minHeight: scaleSize(48), width: scaleSize(44) },
  texts: { flex: 1, gap: scaleSize(2), paddingVertical: scaleSize(8) },
});
