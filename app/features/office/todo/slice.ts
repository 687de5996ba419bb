import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';
import type { RecordList } from '@/store/recordList';
import dayjs from '@/utils/dates';

import { PREFIX, type TodoAssignee, type TodoComment, type TodoFilter, type TodoItem } from './types';

export const ASSIGNED = 1;
export const DELIVERED = 2;

const day = (months: number) => dayjs().add(months, 'month').format('DD/MM/YYYY');

export const TodoSlice = featureSlice('ListTodo', PREFIX, 'TODO_LIST', () => ({
  tabIndex: ASSIGNED,
  filter: { includeDone: true, from: day(0), to: day(1) } as TodoFilter,
  /** Given to the user. */
  assigned: emptyPage<TodoItem>(),
  /** Given to others by the user. */
  delivered: emptyPage<TodoItem>(),
}));

export const TodoDetailSlice = featureSlice('TodoDetails', PREFIX, 'TODO_DETAIL', {
  /** The messages of the to-do that was opened last. */
  comments: emptyPage() as RecordList<TodoComment, number>,
  /** Who can be given a to-do; missing until they have been loaded. */
  users: undefined as TodoAssignee[] | undefined,
});

export const { updateListTodoState } = TodoSlice.actions;
