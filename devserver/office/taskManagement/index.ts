import type { Area } from '../../area';

/** Only its tile: the app asks no back end about tasks and requests. */
export const taskManagement: Area = () => ({
  functions: [{ id: 5, stt: 7, name: 'Công việc', screen: 'TaskManagement' }],
});
