import { admin } from './admin';
import { adminSalary } from './admin/salary';
import { approval } from './approval';
import type { Area } from './area';
import { auth } from './auth';
import { calendar } from './calendar';
import { cutting } from './cutting';
import { devices } from './device';
import { dictionary } from './dictionary';
import { internalDocuments } from './document';
import { evaluation } from './evaluation';
import { files } from './files';
import { hiTech } from './hi_tech';
import { hrm } from './hrm';
import { iqa } from './iqa';
import { meetingroom } from './meetingroom';
import { news } from './news';
import { notifications } from './notification';
import { planned } from './planned';
import { productInventory } from './product_inventory';
import { profile } from './profile';
import { qaLeader } from './qa_leader';
import { quality } from './quality';
import { reports } from './report';
import { salary } from './salary';
import { smartInventory } from './smartInventory';
import { taskManagement } from './taskManagement';
import { technology } from './technology';
import { todo } from './todo';
import { tracing } from './tracing';
import { trafficLight } from './trafficLight';
import { trucks } from './truck';
import { updateCccd } from './update_cccd';
import { sampleUsers } from './user';
import { digitalOffice } from './VPS';

export const areas: Area[] = [
  ...hrm,
  ...approval,
  ...quality,
  ...smartInventory,
  ...productInventory,
  ...cutting,
  ...evaluation,
  ...devices,
  ...reports,
  admin,
  adminSalary,
  auth,
  calendar,
  updateCccd,
  dictionary,
  digitalOffice,
  internalDocuments,
  files,
  hiTech,
  iqa,
  meetingroom,
  news,
  notifications,
  planned,
  profile,
  qaLeader,
  salary,
  sampleUsers,
  taskManagement,
  technology,
  todo,
  tracing,
  trafficLight,
  trucks,
];
