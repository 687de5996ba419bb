/*
 * Gathers what is dispatched for tasks, groups and requests: the state updaters taken from three
 * slices, and action creators built by one factory. Each kind calls the factory with its own stem
 * and renames the results while destructuring, so the stem alone keeps the action types of the
 * kinds apart.
 */
import { RequestSlice, TaskManagementGroupSlice, TaskManagementSlice } from './slice';

const PREFIX = 'app/features/taskManagement/';

export const { updateTaskManagementState } = TaskManagementSlice.actions;
export const { updateTaskManagementGroupState } = TaskManagementGroupSlice.actions;
export const { updateREQUESTState } = RequestSlice.actions;

/** Actions for a future back end. There is none for tasks and requests yet, so no worker handles them. */
function asks(stem: string) {
  // The data ends up one level down, in `payload.payload`, beside the optional callback.
  // `onAddREQUEST(data)` gets the type `app/features/taskManagement/REQUEST_ADD`.
  const change = (kind: string) => (data: object, onSuccess?: () => void) => ({
    type: `${PREFIX}${stem}_${kind}`,
    payload: { payload: data, onSuccess },
  });
  return {
    list: (loadMore = false, wordSearch = '') => ({
      type: `${PREFIX}${stem}_GET_LIST`,
      payload: { loadMore, wordSearch },
    }),
    add: change('ADD'),
    edit: change('EDIT'),
    remove: change('DELETE'),
  };
}

export const {
  list: getListTaskManagement,
  add: onAddTaskManagement,
  edit: onEditTaskManagement,
  remove: onDeleteTaskManagement,
} = asks('TASK_MANAGEMENT');

export const {
  list: getListTaskManagementGroup,
  add: onAddTaskManagementGroup,
  edit: onEditTaskManagementGroup,
  remove: onDeleteTaskManagementGroup,
} = asks('TASK_MANAGEMENT_GROUP');

export const {
  list: getListREQUEST,
  add: onAddREQUEST,
  edit: onEditREQUEST,
  remove: onDeleteREQUEST,
} = asks('REQUEST');
