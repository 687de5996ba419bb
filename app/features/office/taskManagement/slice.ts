import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX, type TaskListEntry } from './types';

/** The three screens with a search of their own hold the same. */
const held = {
  iconModal: 'warning',
  showCancelButtonModal: false,
  messageOtherModal: '',
  titleOtherModal: '',
  showModalOther: false,
  isDelete: false,
  data: emptyPage<TaskListEntry>(),
  searchingWord: '',
  selectedWord: null as string | null,
  showModalAddEdit: false,
  isAdd: false,
};

export const TaskManagementSlice = featureSlice('TaskManagement', PREFIX, 'TASK_MANAGEMENT', held);

/** All open task lists, and the task opened from them. */
export const TaskManagementGroupSlice = featureSlice(
  'TaskManagementGroup',
  PREFIX,
  'TASK_MANAGEMENT_GROUP',
  held,
);

export const RequestSlice = featureSlice('REQUEST', PREFIX, 'REQUEST', held);
