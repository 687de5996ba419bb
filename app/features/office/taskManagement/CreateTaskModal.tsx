import { Strings } from '@/i18n';

import { AttachmentSection } from './attachments';
import { FormPage, LabeledTextField, MomentField } from './fields';
import { ParentTaskField } from './parentTask';
import { PeopleField } from './people';
import { emptyDraft } from './rules';
import { TaskFormModal } from './TaskFormModal';
import type { NewTaskDraft } from './types';

export interface CreateProps {
  modalVisible: boolean;
  onClose: () => void;
  /** The form closes by itself. */
  onSave?: (draft: NewTaskDraft) => void;
}

/** Nothing has to be filled in: an asterisk only says what others need to know. */
export function CreateTaskModal(modal: CreateProps) {
  const texts = Strings.screens.TaskManagement.modalAddQuick;
  return (
    <TaskFormModal {...modal} title={texts.titleModal} titleRight="Tạo" initial={emptyDraft}>
      {(draft, change) => (
        <FormPage>
          <LabeledTextField
            label={`${texts.titleNameTask} *`}
            placeHolder={texts.placeNameTask}
            value={draft.nameTask}
            onChangeText={nameTask => change({ nameTask })}
          />
          <LabeledTextField
            label={`${texts.titleDescription} *`}
            placeHolder={texts.placeDescription}
            value={draft.descriptionTask}
            onChangeText={descriptionTask => change({ descriptionTask })}
          />
          <MomentField
            label={texts.titleStartDate}
            placeHolder={texts.placeDate}
            value={draft.startDate}
            onChange={startDate => change({ startDate })}
          />
          <MomentField
            label={texts.titleEndDate}
            placeHolder={texts.placeDate}
            value={draft.endDate}
            onChange={endDate => change({ endDate })}
          />
          <PeopleField
            status="ASSIGNEE"
            label={texts.titleAssignee}
            placeHolder={texts.placeAssignee}
            chosen={draft.assignee}
            onChange={assignee => change({ assignee })}
          />
          <PeopleField
            status="ASSIGN_TO"
            label={texts.titleAssignTo}
            placeHolder={texts.placeAssignTo}
            chosen={draft.assignTo}
            onChange={assignTo => change({ assignTo })}
          />
          <ParentTaskField
            label={`${texts.titleParentTask} *`}
            placeHolder={texts.placeParentTask}
            chosen={draft.parentTask}
            onChange={parentTask => change({ parentTask })}
          />
          <AttachmentSection
            label={texts.titleAddFile}
            files={draft.files}
            onChange={next => change(({ files }) => ({ files: next(files) }))}
          />
        </FormPage>
      )}
    </TaskFormModal>
  );
}
