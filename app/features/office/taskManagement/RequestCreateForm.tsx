import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { Strings } from '@/i18n';

import type { CreateProps } from './CreateTaskModal';
import { FormPage, LabeledTextField } from './fields';
import { ParentTaskField } from './parentTask';
import { PeopleField } from './people';
import { emptyDraft } from './rules';
import { TaskFormModal } from './TaskFormModal';

const types = [
  { id: 1, name: 'Thực hiện mới' },
  { id: 2, name: 'Chỉnh sửa' },
];

export function RequestCreateForm(modal: CreateProps) {
  const texts = Strings.screens.TaskManagement.modalAddRequest;
  return (
    <TaskFormModal {...modal} title={texts.titleModal} titleRight="Tạo" initial={{ ...emptyDraft, type: 1 }}>
      {(draft, change) => (
        <FormPage>
          <LabeledTextField
            label={`${texts.titleName} *`}
            placeHolder={texts.placeName}
            value={draft.nameTask}
            onChangeText={nameTask => change({ nameTask })}
          />
          <LabeledTextField
            label={`${texts.titleDescription} *`}
            placeHolder={texts.placeDescription}
            value={draft.descriptionTask}
            onChangeText={descriptionTask => change({ descriptionTask })}
          />
          <ChoiceChips
            label={texts.typeRequest}
            entries={types}
            isChosen={id => id === draft.type}
            onPress={type => change({ type })}
          />
          <ParentTaskField
            label={`${texts.departmentReceive} *`}
            title={texts.departmentReceive}
            placeHolder={Strings.screens.TaskManagement.modalAddQuick.placeParentTask}
            chosen={draft.parentTask}
            onChange={parentTask => change({ parentTask })}
          />
          <PeopleField
            status="ASSIGNEE"
            label={texts.assignTo}
            title={texts.modalSelectPeople}
            placeHolder={texts.placeAssignTo}
            chosen={draft.assignee}
            onChange={assignee => change({ assignee })}
          />
        </FormPage>
      )}
    </TaskFormModal>
  );
}
