/*
 * Lists the entries of a group, with a search, tabs and a button for adding. The search word is
 * kept in the store: the surrounding screen gets the word and the action that updates it, and this
 * one reads it back through the selector. While there is a word, the tabs and the button are gone
 * and only the list remains. The chosen tab and the open form are local state.
 */
import { useState } from 'react';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { navigate, push } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';

import { updateTaskManagementGroupState } from '../actions';
import { CreateTaskModal } from '../CreateTaskModal';
import { GROUP_ID, sampleName, taskSampleList } from '../examples';
import { TaskGroupRow, TaskRow } from '../rows';
import { TaskManagementGroupSlice } from '../slice';
import { TaskAddListModal } from '../TaskAddListModal';
import { TaskSearchScreen } from '../TaskScreen';
import type { TaskListEntry } from '../types';

/**
 * Any id other than `GROUP_ID` is a task. A group uses `push` because its target is this very
 * screen, and each level needs its own place in the stack to go back to; a task opens a different
 * screen, so `navigate` will do. Being defined outside the component, the function stays the same
 * between renders.
 */
const drawEntry = ({ item: { id } }: { item: TaskListEntry }) =>
  id === GROUP_ID ? (
    <TaskGroupRow name={sampleName} onPress={() => push('TaskDetailGroup', { idList: id })} />
  ) : (
    <TaskRow name={sampleName} progress="SUCCESS" onPress={() => navigate('TaskDetail', { idList: id })} />
  );

/** The tasks of a group, and the groups inside it. */
export default function TaskDetailGroup() {
  const { searchingWord } = useAppSelector(state => state.TaskManagementDetailGroupReducer);
  // Starts on the tab with id 1, which is the one for all entries.
  const [tab, setTab] = useState(1);
  const { titleMenu, detailGroup } = Strings.screens.TaskManagement;
  // Only an empty word counts as not searching; a single space already hides the tabs and the
  // button.
  const searching = searchingWord !== '';
  return (
    <TaskSearchScreen
      slice={TaskManagementGroupSlice}
      title={titleMenu}
      word={searchingWord}
      update={updateTaskManagementGroupState}
    >
      {!searching && (
        <SegmentedHeader
          listItem={[
            { id: 1, name: detailGroup.filterAll },
            { id: 2, name: detailGroup.filterFinish },
            { id: 3, name: detailGroup.filterPending },
          ]}
          value={tab}
          onSelectedItem={setTab}
        />
      )}
      <AppFlatList
        data={taskSampleList}
        renderItem={drawEntry}
        flatListProps={{ contentContainerStyle: { padding: scaleSize(7) } }}
      />
      {!searching && <Adding />}
    </TaskSearchScreen>
  );
}

/** The button for what can be added, and the forms behind it. */
function Adding() {
  // This state lives outside the screen component, so opening the sheet or a form doesn't draw the
  // list again. It is lost when a search removes the button, and everything is closed when the
  // button returns.
  const [choosing, setChoosing] = useState(false);
  // One value instead of two flags, so the two forms can't be open together; `undefined` means
  // neither is.
  const [adding, setAdding] = useState<'list' | 'task'>();
  const { titleAddList, titleAddFastTask } = Strings.screens.TaskManagement.detailGroup.modalRequestAdd;
  // Serves both forms, since clearing the value closes whichever is open.
  const close = () => setAdding(undefined);
  return (
    <>
      <FloatingButton label="Thêm" color={AppColors.secondary} onPress={() => setChoosing(true)} />
      <ChoiceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        entries={[
          { icon: 'list', text: titleAddList, onPress: () => setAdding('list') },
          { icon: 'play-forward', text: titleAddFastTask, onPress: () => setAdding('task') },
        ]}
      />
      <TaskAddListModal modalVisible={adding === 'list'} onExitModal={close} />
      <CreateTaskModal modalVisible={adding === 'task'} onClose={close} />
    </>
  );
}
