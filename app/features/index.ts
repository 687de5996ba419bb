import { extraFeatures } from '@extra-features';

import { Strings } from '@/i18n';
import { startStore, startWatchers } from '@/store/AppStore';

import { admin } from './admin';
import { approval } from './approval';
import { auth } from './auth';
import { calendar } from './calendar';
import { dictionary } from './dictionary';
import { internalDocuments } from './document';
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
import { features } from './registered';
import { salary } from './salary';
import { smartInventory } from './smartInventory';
import { taskManagement } from './taskManagement';
import { test } from './test';
import { todo } from './todo';
import { tracing } from './tracing';
import { trafficLight } from './trafficLight';
import { updateCccd } from './update_cccd';
import { user } from './user';
import { digitalOffice } from './VPS';

/** Every feature of the app. A new one is a folder and a line here. */
const all: Feature[] = [
  ...admin,
  auth,
  calendar,
  dictionary,
  digitalOffice,
  internalDocuments,
  hiTech,
  home,
  ...hrm,
  meetingroom,
  menu,
  news,
  notification,
  pdfAnnotation,
  profile,
  salary,
  taskManagement,
  test,
  todo,
  ...approval,
  ...quality,
  ...smartInventory,
  ...productInventory,
  tracing,
  trafficLight,
  iqa,
  qaLeader,
  feedback,
  updateCccd,
  user,
  ...planned,
  ...extraFeatures,
];

/** Builds store, workers and string table from the features; the navigator reads their routes by itself. */
export function startFeatures() {
  features.push(...all);
  for (const { texts } of features) Object.assign(Strings.screens, texts);
  startStore(Object.assign({}, ...features.map(({ slices }) => slices)));
  startWatchers();
}
