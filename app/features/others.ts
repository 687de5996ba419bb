import { extraFeatures } from '@extra-features';

import { admin } from './admin';
import { approval } from './approval';
import { calendar } from './calendar';
import { cutting } from './cutting';
import { device } from './device';
import { dictionary } from './dictionary';
import { internalDocuments } from './document';
import { evaluation } from './evaluation';
import { feedback } from './feedback';
import { hiTech } from './hi_tech';
import { home } from './home';
import { hrm } from './hrm';
import { iqa } from './iqa';
import type { Feature } from './manifest';
import { meetingroom } from './meetingroom';
import { menu } from './menu';
import { news } from './news';
import { notification } from './notification';
import { pdfAnnotation } from './pdfAnnotation';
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
import { test } from './test';
import { threads } from './threads';
import { todo } from './todo';
import { tracing } from './tracing';
import { trafficLight } from './trafficLight';
import { truck } from './truck';
import { updateCccd } from './update_cccd';
import { user } from './user';
import { digitalOffice } from './VPS';

/** Every feature but the sign-in. A new one is a folder and a line here. */
export const others: (() => Feature | Feature[])[] = [
  () => admin,
  () => calendar,
  () => cutting,
  () => device,
  () => dictionary,
  () => digitalOffice,
  () => internalDocuments,
  () => hiTech,
  () => home,
  () => hrm,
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
  () => planned,
  () => extraFeatures,
];
