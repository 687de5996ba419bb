import { GROUP_ID } from './examples';

/** What the phones' test opens the screens with. */
export const samples: Partial<App.Routes> = {
  TaskDetailGroup: { idList: GROUP_ID },
  TaskDetail: { idList: GROUP_ID },
  RequestDetail: { idList: GROUP_ID },
};
