/*
 * Defines the actions by which the to-do screens ask for work, each with a creator that turns
 * arguments into a payload. Screens dispatch them, and the watchers in sagas.ts take them, call
 * the back end and put results in the two slices. Callbacks such as onSuccess travel inside the
 * payload and are invoked by the saga once its work has succeeded.
 */
import type { Lost } from '@/components/threads/lost';
import type { PickedFile } from '@/platform/filePicker';
import { actionsOf } from '@/store/actions';
import type { Day } from '@/utils/dates';

import type { TodoForm } from './rules';
import { TodoDetailSlice, TodoSlice } from './slice';
import * as T from './types';

/**
 * The sagas are imported inside a function because sagas.ts itself imports this module; a static
 * import here would close a cycle.
 */
const action = actionsOf(T.PREFIX, async () => (await import('./sagas')).TodoSagas);

/**
 * Plain slice actions: they change the state at once and start no saga.
 */
export const { updateListTodoState } = TodoSlice.actions;
export const { updateTodoDetailsState, showTodoDetailsError } = TodoDetailSlice.actions;

export const changeTab = (tabIndex: number) => updateListTodoState({ tabIndex });

type Done = () => void;
type Answer<R> = (reply: R) => void;

export const changeFilter = action('TODO_LIST_FILTER_CHANGE', (filter: T.TodoFilter) => ({ filter }));
/**
 * The default matters beyond convenience: the saga calls this creator without arguments to derive
 * the list's requestKey, so the first page and later ones are recorded under the same key.
 */
export const getListTodoAssigned = action('TODO_LIST_GET_LIST_ASSIGNED', (loadMore: boolean = false) => ({
  loadMore,
}));
export const getListTodoDelivered = action('TODO_LIST_GET_LIST_DELIVERED', (loadMore: boolean = false) => ({
  loadMore,
}));

export const getDSNguoiThucHien = action(
  'TODO_DETAIL_GET_DS_USERS',
  (onSuccess?: Answer<T.TodoAssignee[]>) => ({ onSuccess }),
);
/** Gives the ids of the to-do and of its child jobs, in their order. */
export const submitSaveTodo = action(
  'TODO_DETAIL_SUBMIT_SAVE',
  (data: TodoForm, onSuccess?: Answer<{ id: number; subs: number[] }>) => ({ data, onSuccess }),
);
/**
 * `known` has the to-do as it was when the user started, and all versions sent without getting a response: they
 * are needed to merge colleagues' changes. `onSuccess` receives the saved version.
 */
export const submitUpdateTodo = action(
  'TODO_DETAIL_SUBMIT_UPDATE',
  (data: TodoForm, onSuccess: Answer<TodoForm>, known: readonly TodoForm[]) => ({ data, onSuccess, known }),
);
/**
 * The confirmation time is sent to the server and is also shown in the lists as the completion
 * time.
 */
export const submitAcceptDoneTodo = action(
  'TODO_DETAIL_ACCEPT_DONE',
  (id: number, thoiGianXacNhan: Day, onSuccess?: Done) => ({ id, thoiGianXacNhan, onSuccess }),
);
export const submitDeleteTodo = action('TODO_DETAIL_SUBMIT_DELETE', (id: number, onSuccess?: Done) => ({
  id,
  onSuccess,
}));

export const submitDeleteChildTodo = action(
  'TODO_DETAIL_SUBMIT_DELETE_CHILD',
  (id: number, onSuccess?: Done) => ({ id, onSuccess }),
);

export const downloadFile = action(
  'TODO_DETAIL_DOWNLOAD_FILE',
  (file: Pick<T.TodoFile, 'urlTaiLieu' | 'tenTaiLieu' | 'type'>) => ({ file }),
);
/**
 * `lost` lets the saga look for an earlier attempt in the thread before it posts. If that message
 * is found there, nothing is sent again.
 */
export const sendTodoMessage = action(
  'TODO_DETAIL_SEND_MESSAGE',
  (id: number, message: string, file?: PickedFile, lost?: Lost) => ({ id, message, file, lost }),
);
export const deleteMessage = action('TODO_DETAIL_DELETE_MESSAGE', (id: number) => ({ id }));
/**
 * onSuccess gets the results held after the load, and is not called when the load yields nothing.
 */
export const getMessages = action(
  'TODO_DETAIL_GET_MESSAGES',
  (id: number, loadMore: boolean = false, onSuccess?: Answer<T.TodoComment[]>) => ({
    id,
    loadMore,
    onSuccess,
  }),
);
