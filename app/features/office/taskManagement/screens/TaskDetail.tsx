/*
 * Shows one task in full: title, request, status, people, times, description, files, steps and
 * comments. `useTaskView` supplies the values and the functions to change them, and each section
 * reports its new value for the one field it edits. Comments appear twice, in the list at the end
 * of the page and in the composer at the foot; both get the same array and the same
 * `removeComment`, so a deletion in one shows in the other.
 */
import { StyleSheet, Text } from 'react-native';

import { Strings } from '@/i18n';
import { tellUnfinished } from '@/navigation/NavigationService';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { AttachmentSection } from '../attachments';
import { CommentComposer } from '../CommentComposer';
import { CommentList, commentsTitle } from '../comments';
import { sampleTask } from '../examples';
import { timeText } from '../rules';
import {
  DescriptionSection,
  PeopleSection,
  TaskRequestSection,
  TaskStatusSection,
  TaskTimeSection,
  TaskTitleField,
} from '../sections';
import { TaskManagementGroupSlice } from '../slice';
import { StepsSection } from '../StepsSection';
import { TaskDetailScreen } from '../TaskDetailScreen';
import { useTaskView } from '../useTaskView';

/**
 * Two settings decide what the shared sections offer. `status="TASK"` stands for the list of eight
 * states, whose ids differ from those of requests. `ASSIGNEE` allows one person and `ASSIGN_TO`
 * several, though both hold a list. For times, the section names the end that was moved, and the
 * computed key writes the formatted text to that field, so this name has to be a key of the view.
 */
export default function TaskDetail() {
  // `changeFiles` stands apart from `change` because attachments pass a function instead of a
  // finished list: a file can arrive late, after other files were added or removed. The link is
  // read from the sample itself, as `viewOf` doesn't carry it over into the view.
  const { task, change, changeFiles, addComment, removeComment } = useTaskView(sampleTask);
  // `modalAddQuick` also titles the people pickers, so a section and the picker it opens share one
  // wording.
  const { titleDetailTask, modalAction, modalAddQuick, detailTask } = Strings.screens.TaskManagement;
  return (
    <TaskDetailScreen
      slice={TaskManagementGroupSlice}
      title={titleDetailTask}
      actions={[
        { icon: 'calendar-outline', text: modalAction.addCalendar, onPress: tellUnfinished },
        { icon: 'bookmark-outline', text: modalAction.important, onPress: tellUnfinished },
        {
          icon: 'trash-outline',
          text: modalAction.deleteTask,
          color: AppColors.danger,
          onPress: tellUnfinished,
        },
      ]}
      foot={<CommentComposer comments={task.comments} onDelete={removeComment} onSend={addComment} />}
    >
      <TaskTitleField
        label={modalAddQuick.titleNameTask}
        placeHolder={modalAddQuick.placeNameTask}
        text={task.title}
        onSave={title => change({ title })}
      />
      <Text style={styles.link}>{sampleTask.link}</Text>
      <TaskRequestSection
        label={detailTask.titleRequest}
        request={task.request}
        onChange={request => change({ request })}
      />
      <TaskStatusSection
        label={detailTask.titleStatus}
        status="TASK"
        selectedStatus={task.status}
        onChange={status => change({ status })}
      />
      <PeopleSection
        label={modalAddQuick.titleAssignee}
        status="ASSIGNEE"
        people={task.assignee}
        onChange={assignee => change({ assignee })}
      />
      <PeopleSection
        label={modalAddQuick.titleAssignTo}
        status="ASSIGN_TO"
        people={task.assignTo}
        onChange={assignTo => change({ assignTo })}
      />
      <TaskTimeSection
        label={detailTask.titleTime}
        startTime={task.startTime}
        endTime={task.endTime}
        onChange={(end, moment) => change({ [end]: timeText(moment) })}
      />
      <DescriptionSection
        label={modalAddQuick.titleDescription}
        placeHolder={modalAddQuick.placeDescription}
        text={task.description}
        onSave={description => change({ description })}
      />
      <AttachmentSection label={modalAddQuick.titleAddFile} files={task.files} onChange={changeFiles} />
      <StepsSection steps={task.steps} onChange={steps => change({ steps })} />
      <Text style={styles.heading} role="heading">
        {commentsTitle(task.comments)}
      </Text>
      <CommentList comments={task.comments} onDelete={removeComment} />
    </TaskDetailScreen>
  );
}

/**
 * Only the link and the heading of the comments are styled here; the other parts bring their own
 * looks.
 */
const styles = StyleSheet.create({
  link: { ...AppTexts.note, paddingBottom: scaleSize(12) },
  heading: { ...AppTexts.title, marginTop: scaleSize(14) },
});
