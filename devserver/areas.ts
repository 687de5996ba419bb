/*
 * Collects the areas of the mock back end in one list. Nothing is started here: the entries are
 * functions that create an area's records and endpoints when they are called with the accounts and
 * the outside. An area that isn't in the list is unknown to whatever builds the server from it.
 */
import { auth } from './account/auth';
import { profile } from './account/profile';
import { salary } from './account/salary';
import { sampleUsers } from './account/sampleUsers';
import { updateCccd } from './account/updateCccd';
import { approval } from './approval';
import type { Area } from './area';
import { evaluation } from './audits/evaluation';
import { iqa } from './audits/iqa';
import { devices } from './device';
import { engagement } from './engagement';
import { files } from './files';
import { hrm } from './hrm';
import { ideas } from './ideas';
import { notifications } from './main/notification';
import { admin } from './office/admin';
import { adminSalary } from './office/admin/salary';
import { calendar } from './office/calendar';
import { dictionary } from './office/dictionary';
import { digitalOffice } from './office/digitalOffice';
import { internalDocuments } from './office/document';
import { kpi } from './office/kpi';
import { meetingroom } from './office/meetingRooms';
import { news } from './office/news';
import { todo } from './office/todo';
import { cutting } from './production/cutting';
import { hiTech } from './production/hiTech';
import { technology } from './production/technology';
import { tracing } from './production/tracing';
import { trafficLight } from './production/trafficLight';
import { quality } from './quality';
import { qaLeader } from './quality/qaLeader';
import { reports } from './report';
import { site } from './site';
import { surveys } from './survey';
import { productInventory } from './warehouse/productInventory';
import { smartInventory } from './warehouse/smartInventory';
import { trucks } from './warehouse/truck';

/**
 * Entries with a spread are modules that export several areas as a list; the others export a
 * single function. Mixing them up is a type error, as a list isn't an `Area`. A new area inside
 * one of the spread modules belongs in that module's own list, and only a module that stands alone
 * needs an import and an entry here.
 */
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
  ...engagement,
  ...ideas,
  ...site,
  ...surveys,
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
  kpi,
  meetingroom,
  news,
  notifications,
  profile,
  qaLeader,
  salary,
  sampleUsers,
  technology,
  todo,
  tracing,
  trafficLight,
  trucks,
];
