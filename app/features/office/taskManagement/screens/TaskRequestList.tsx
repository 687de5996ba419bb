/*
 * Draws a request screen: a search frame around tabs, a sectioned list and a button that opens the
 * form for a new request. The sections come from a constant built on sample entries, and each one
 * brings the colour and progress that its heading and rows use. The search word lives in the store
 * under the request slice, while the chosen tab and the visibility of the form are local to the
 * component.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { Icon } from '@/components/icons/Icon';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { updateREQUESTState } from '../actions';
import { sampleName, taskSampleList } from '../examples';
import { RequestCreateForm } from '../RequestCreateForm';
import { TaskRequestRow } from '../rows';
import { RequestSlice } from '../slice';
import { TaskSearchScreen } from '../TaskScreen';
import { enumStatusRequest, type Progress, type TaskListEntry } from '../types';

/**
 * One section of the list. The list hands the whole object to the heading, row and footer
 * functions, which is how they get at colour and progress.
 */
interface Group {
  title: string;
  progress: Progress;
  color: string;
  data: TaskListEntry[];
}

/**
 * The entries know nothing of progress, so the group they stand in decides it: the same sample
 * list gives running rows in the first group and finished ones in the last.
 */
const groups: Group[] = [
  { title: 'Đang làm', progress: 'RUNNING', color: AppColors.secondary2, data: taskSampleList },
  { title: 'Chờ phê duyệt', progress: 'PENDING', color: AppColors.red, data: [] },
  { title: 'Đã hoàn thành', progress: 'SUCCESS', color: AppColors.success, data: taskSampleList },
];

/**
 * The count is the length of the section's own data, so the group without entries still gets a
 * heading, ending in "(0)".
 */
const drawHeading = ({ section: { title, color, data } }: { section: Group }) => (
  <View style={styles.heading}>
    <Icon name="chevron-down" size={20} color={color} />
    <Text style={[AppTexts.heading, { color }]} role="heading">
      {title} ({data.length})
    </Text>
  </View>
);

/**
 * A list entry has only an id and a title, so progress is taken from the section. The id travels
 * to the detail screen as `idList`.
 */
const drawRequest = ({ item: { id }, section }: { item: TaskListEntry; section: Group }) => (
  <TaskRequestRow
    name={sampleName}
    progress={section.progress}
    status={enumStatusRequest.EDIT}
    onPress={() => navigate('RequestDetail', { idList: id })}
  />
);

const drawGap = () => <View style={styles.gap} />;

/**
 * Chosen by the length of the section: with entries it reads "Tải thêm", with none it shows the
 * text for an empty list.
 */
const drawFoot = ({ section: { data } }: { section: Group }) => (
  <Text style={styles.foot}>{data.length ? 'Tải thêm' : Strings.common.emptyList}</Text>
);

export default function TaskRequestList() {
  const { searchingWord } = useAppSelector(state => state.RequestReducer);
  const [tab, setTab] = useState(1);
  // The form stays mounted beside the list; this flag only sets whether it is visible.
  const [creating, setCreating] = useState(false);
  const { titleMainRequest, request } = Strings.screens.TaskManagement;
  return (
    <TaskSearchScreen
      slice={RequestSlice}
      title={titleMainRequest}
      word={searchingWord}
      update={updateREQUESTState}
    >
      <SegmentedHeader
        listItem={[
          { id: 1, name: request.filterMyDepartment },
          { id: 2, name: request.filterAssignMe },
          { id: 3, name: request.filterMyRequest },
        ]}
        value={tab}
        onSelectedItem={setTab}
      />
      <AppSectionList<TaskListEntry, Group>
        data={groups}
        sectionHeader={drawHeading}
        renderItem={drawRequest}
        renderItemSeparator={drawGap}
        sectionListProps={{ renderSectionFooter: drawFoot, contentContainerStyle: styles.list }}
      />
      <FloatingButton label="Tạo yêu cầu" color={AppColors.secondary} onPress={() => setCreating(true)} />
      <RequestCreateForm modalVisible={creating} onClose={() => setCreating(false)} />
    </TaskSearchScreen>
  );
}

/**
 * The drawing functions above refer to this constant before it is defined. That works because they
 * read it when they are called, after the module has been evaluated.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: scaleSize(7) },
  heading: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    flexDirection: 'row',
    gap: scaleSize(6),
    minHeight: scaleSize(44),
  },
  gap: { height: scaleSize(7) },
  foot: { ...AppTexts.note, padding: scaleSize(14), textAlign: 'center' },
});
