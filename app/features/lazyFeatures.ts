import { extraFeatures } from '@extra-features';

import { profile } from './account/profile';
import { salary } from './account/salary';
import { user } from './account/sampleUsers';
import { updateCccd } from './account/updateCccd';
import { approval } from './approval';
import { evaluation } from './audits/evaluation';
import { iqa } from './audits/iqa';
import { device } from './device';
import { engagement } from './engagement';
import { hrm } from './hrm';
import { ideas } from './ideas';
import { feedback } from './main/feedback';
import { home } from './main/home';
import { menu } from './main/menu';
import { notification } from './main/notification';
import { test } from './main/test';
import { threads } from './main/threads';
import type { Feature } from './manifest';
import { admin } from './office/admin';
import { calendar } from './office/calendar';
import { dictionary } from './office/dictionary';
import { digitalOffice } from './office/digitalOffice';
import { internalDocuments } from './office/document';
import { kpi } from './office/kpi';
import { meetingroom } from './office/meetingRooms';
import { news } from './office/news';
import { pdfAnnotation } from './office/pdfAnnotation';
import { taskManagement } from './office/taskManagement';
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
import { survey } from './survey';
import { productInventory } from './warehouse/productInventory';
import { smartInventory } from './warehouse/smartInventory';
import { truck } from './warehouse/truck';

/** Every feature but the sign-in. A new one is a folder and a line here. */
export const lazyFeatures: (() => Feature | Feature[])[] = [
  () => admin,
  () => calendar,
  () => cutting,
  () => device,
  () => dictionary,
  () => digitalOffice,
  () => engagement,
  () => internalDocuments,
  () => hiTech,
  () => home,
  () => hrm,
  () => ideas,
  () => kpi,
  () => meetingroom,
  () => menu,
  () => news,
  () => notification,
  () => pdfAnnotation,
  () => profile,
  () => reports,
  () => salary,
  () => taskManagement,
  () => technology,
  () => test,
  () => threads,
  () => todo,
  () => approval,
  () => quality,
  () => smartInventory,
  () => site,
  () => survey,
  () => productInventory,
  () => tracing,
  () => trafficLight,
  () => truck,
  () => evaluation,
  () => iqa,
  () => qaLeader,
  () => feedback,
  () => updateCccd,
  () => user,
  () => extraFeatures,
];
