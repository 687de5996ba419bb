import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';
import type { RecordList } from '@/store/recordList';
import dayjs from '@/utils/dates';

import type { TodoAssignee, TodoComment, TodoFilter, TodoItem } from './types';

export const ASSIGNED = 1;
export const DELIVERED = 2;

const day = (months: number) => dayjs().add(months, 'month').format('DD/MM/YYYY');

export const TodoSlice = featureSlice(
  'Todo',
  () => ({
    tabIndex: ASSIGNED,
    filter: { includeDone: true, from: day(0), to: day(1) } as TodoFilter,
    /** Given to the user. */
    assigned: emptyPage<TodoItem>(),
    /** Given to others by the user. */
    delivered: emptyPage<TodoItem>(),
  }),
  { creators: 'ListTodo' },
);

export const TodoDetailSlice = featureSlice(
  'TodoDetail',
  {
    /** The messages of the to-do that was opened last. */
    comments: emptyPage() as RecordList<TodoComment, number>,
    /** Who can be given a to-do; missing until they have been loaded. */
    users: undefined as TodoAssignee[] | undefined,
  },
  { creators: 'TodoDetails' },
);

export const { updateListTodoState } = TodoSlice.actions;
