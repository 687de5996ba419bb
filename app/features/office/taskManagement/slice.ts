import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { TaskListEntry } from './types';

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

export const TaskManagementSlice = featureSlice('TaskManagement', held);

/** All open task lists, and the task opened from them. */
export const TaskManagementGroupSlice = featureSlice('TaskManagementDetailGroup', held, {
  creators: 'TaskManagementGroup',
});

export const RequestSlice = featureSlice('Request', held, { creators: 'REQUEST' });
