import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { FloatingButton } from '@/components/buttons/FloatingButton';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { textMatches } from '@/utils/vietnamese';

import { recentRequests, recentTasks, taskGroups, taskSampleList } from './examples';
import { RequestCreateForm } from './RequestCreateForm';
import { TaskGroupRow, TaskRequestRow, TaskRow } from './rows';
import { TaskAddListModal } from './TaskAddListModal';
import { enumStatusRequest, type TaskListEntry } from './types';

interface GroupProps<Entry> {
  title: string;
  entries: Entry[];
  /** Search text: only matching entries are shown. */
  word: string;
  children: (entry: Entry) => ReactNode;
}

function Group<Entry extends TaskListEntry>({ title, entries, word, children }: GroupProps<Entry>) {
  const found = entries.filter(entry => textMatches(entry.title, word));
  return (
    <>
      <Text style={styles.heading} role="heading">
        {title}
      </Text>
      {found.map(children)}
      {!found.length && <Text style={AppTexts.note}>{Strings.common.emptyList}</Text>}
    </>
  );
}

/** Groups of tasks, and the tasks seen last. */
export function TasksView({ word }: { word: string }) {
  const [adding, setAdding] = useState(false);
  return (
    <View style={commonStyles.flex}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Group title="Nhóm công việc" entries={taskGroups} word={word}>
          {({ id, title }) => (
            <TaskGroupRow
              key={title}
              name={title}
              note={`${taskSampleList.length} công việc`}
              onPress={() => navigate('TaskDetailGroup', { idList: id })}
            />
          )}
        </Group>
        <Group title="Xem gần đây" entries={recentTasks} word={word}>
          {({ id, title, progress }) => (
            <TaskRow
              key={id}
              name={title}
              progress={progress}
              onPress={() => navigate('TaskDetail', { idList: id })}
            />
          )}
        </Group>
      </ScrollView>
      <AppButton
        label="Thêm nhóm công việc"
        colorSet="secondary"
        style={styles.add}
        onPress={() => setAdding(true)}
      />
      <TaskAddListModal modalVisible={adding} onExitModal={() => setAdding(false)} />
    </View>
  );
}

/** The way to all requests, and those seen last. */
export function RequestsView({ word }: { word: string }) {
  const [creating, setCreating] = useState(false);
  return (
    <View style={commonStyles.flex}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <TaskGroupRow name="Tất cả yêu cầu" note="Theo tiến độ" onPress={() => navigate('TaskRequestList')} />
        <Group title="Xem gần đây" entries={recentRequests} word={word}>
          {({ id, title, progress }) => (
            <TaskRequestRow
              key={id}
              name={title}
              progress={progress}
              status={enumStatusRequest.EDIT}
              onPress={() => navigate('RequestDetail', { idList: id })}
            />
          )}
        </Group>
      </ScrollView>
      <FloatingButton label="Tạo yêu cầu" color={AppColors.secondary} onPress={() => setCreating(true)} />
      <RequestCreateForm modalVisible={creating} onClose={() => setCreating(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(7), padding: scaleSize(10), paddingBottom: scaleSize(80) },
  heading: { ...AppTexts.heading, marginTop: scaleSize(10) },
  add: { margin: scaleSize(10) },
});
