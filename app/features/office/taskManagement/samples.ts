import { GROUP_ID } from './examples';

/** Route params for the tests in `tests/phone`. */
export const samples: Partial<App.Routes> = {
  TaskDetailGroup: { idList: GROUP_ID },
  TaskDetail: { idList: GROUP_ID },
  RequestDetail: { idList: GROUP_ID },
};
