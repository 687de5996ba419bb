/*
 * Shows a search screen with two tabs, one for tasks and one for requests. The search word is read
 * from the store and handed both to the surrounding screen and to the view under the tabs.
 */
import { useState } from 'react';

import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { useAppSelector } from '@/store/hooks';

import { updateTaskManagementState } from '../actions';
import { RequestsView, TasksView } from '../MainView';
import { TaskManagementSlice } from '../slice';
import { TaskSearchScreen } from '../TaskScreen';

export default function TaskManagement() {
  const { searchingWord } = useAppSelector(state => state.TaskManagementReducer);
  const [tab, setTab] = useState(1);
  const { titleMenu, menu } = Strings.screens.TaskManagement;
  // Id 1 gives the tasks, any other id the requests. A switch changes the component type, so React
  // unmounts the former view and its local state goes with it.
  const View = tab === 1 ? TasksView : RequestsView;
  return (
    <TaskSearchScreen
      slice={TaskManagementSlice}
      title={titleMenu}
      word={searchingWord}
      update={updateTaskManagementState}
    >
      <SegmentedHeader
        listItem={[
          { id: 1, name: menu.filterTask },
          { id: 2, name: menu.filterRequest },
        ]}
        value={tab}
        onSelectedItem={setTab}
      />
      <View word={searchingWord} />
    </TaskSearchScreen>
  );
}
