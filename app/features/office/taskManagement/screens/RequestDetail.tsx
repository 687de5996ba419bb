/*
 * Shows one request with its title, status, person, description and files, each of which can be
 * edited in place. `useTaskView` supplies the values and the functions to change them; a section
 * reports its new value, and the screen passes on just that field. The action in the header opens
 * the form for a new task over the request.
 */
import { useState } from 'react';

import { Strings } from '@/i18n';

import { AttachmentSection } from '../attachments';
import { CreateTaskModal } from '../CreateTaskModal';
import { sampleRequest } from '../examples';
import { DescriptionSection, PeopleSection, TaskStatusSection, TaskTitleField } from '../sections';
import { RequestSlice } from '../slice';
import { TaskDetailScreen } from '../TaskDetailScreen';
import { useTaskView } from '../useTaskView';

export default function RequestDetail() {
  // A request has the same shape as a task, so both detail screens use this hook and only the name
  // differs here.
  const { task: request, change, changeFiles } = useTaskView(sampleRequest);
  // Set by the header action and cleared when the form closes; the form stays mounted in between.
  const [creating, setCreating] = useState(false);
  // Some labels come from the texts for tasks: `detailTask.titleStatus` and
  // `modalAddQuick.titleAddFile` are on the task screen as well, so rewording them changes both.
  const { titleDetailRequest, modalAction, modalAddRequest, modalAddQuick, detailTask } =
    Strings.screens.TaskManagement;
  return (
    <TaskDetailScreen
      slice={RequestSlice}
      title={titleDetailRequest}
      actions={[{ icon: 'arrow-forward', text: modalAction.requestToTask, onPress: () => setCreating(true) }]}
    >
      <TaskTitleField
        label={modalAddRequest.titleName}
        placeHolder={modalAddRequest.placeName}
        text={request.title}
        onSave={title => change({ title })}
      />
      <TaskStatusSection
        label={detailTask.titleStatus}
        status="REQUEST"
        selectedStatus={request.status}
        onChange={status => change({ status })}
      />
      <PeopleSection
        label={modalAddRequest.assignTo}
        status="ASSIGNEE"
        people={request.assignee}
        onChange={assignee => change({ assignee })}
      />
      <DescriptionSection
        label={modalAddRequest.titleDescription}
        placeHolder={modalAddRequest.placeDescription}
        text={request.description}
        onSave={description => change({ description })}
      />
      <AttachmentSection label={modalAddQuick.titleAddFile} files={request.files} onChange={changeFiles} />
      <CreateTaskModal modalVisible={creating} onClose={() => setCreating(false)} />
    </TaskDetailScreen>
  );
}
