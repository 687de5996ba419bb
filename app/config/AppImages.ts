/*
 * Gives screens one object of image sources, so that they name a picture instead of its path. Each
 * entry of the table is a function without arguments, and the callback at the end calls it to get
 * the source. Bundled pictures come from `require`, while the demo video and the default cover are
 * addresses on the file server, built from the installation's settings. Both kinds satisfy the
 * same image source type, so a screen passes them on in the same way.
 */
import type { ImageSourcePropType } from 'react-native';

import { madeWhenUsed } from '@/utils/madeWhenUsed';

import { EnvConfig } from './EnvConfig';

/**
 * Joins the parts without adding a slash, so `IP_SERVER` has to end in one: 'covers/default.jpg'
 * becomes the server's address, then `office_files/covers/default.jpg`. The path isn't encoded
 * either, so blanks or special characters must already be escaped. Unlike a bundled picture, the
 * result carries no width or height, and whoever shows it has to set a size.
 */
const onFileServer = (path: string) => ({ uri: `${EnvConfig.IP_SERVER}office_files/${path}` });

/**
 * The functions put off each `require` and each address until an entry is called; plain values
 * would all be worked out as soon as this module loads. The paths have to stay literal strings,
 * because Metro collects the assets by reading the code: a path put together from variables would
 * not be bundled. A key needn't resemble its file name, so a file can be renamed by changing its
 * line here alone.
 */
const pictures = {
  appLogo: () => require('../assets/images/app_logo.png'),
  splashImage: () => require('../assets/images/splash_screen.png'),
  userIcon: () => require('../assets/images/user_icon.png'),
  eye: () => require('../assets/images/icon/eye.png'),
  eyeSlash: () => require('../assets/images/icon/eye_slash.png'),
  updateServer: () => require('../assets/images/update_screen.png'),
  iconDocument: () => require('../assets/images/icon/icon_document.png'),
  iconNews: () => require('../assets/images/icon/icon_news.png'),
  iconCalendar: () => require('../assets/images/icon/icon_calendar.png'),
  iconChat: () => require('../assets/images/icon/icon_chat.png'),
  iconReport: () => require('../assets/images/icon/icon_report.png'),
  iconQuality: () => require('../assets/images/icon/icon_quality.png'),
  iconLab: () => require('../assets/images/icon/icon_lab.png'),
  iconDevice: () => require('../assets/images/icon/icon_device.png'),
  iconTruck: () => require('../assets/images/icon/icon_truck.png'),
  iconIdea: () => require('../assets/images/icon/icon_idea.png'),
  iconGoldenIdea: () => require('../assets/images/icon/icon_golden_idea.png'),
  iconSalary: () => require('../assets/images/icon/icon_salary.png'),
  iconDictionary: () => require('../assets/images/icon/icon_dictionary.png'),
  iconApproval: () => require('../assets/images/icon/icon_approval.png'),
  iconCutting: () => require('../assets/images/icon/icon_cutting.png'),
  iconHrm: () => require('../assets/images/icon/icon_hrm.png'),
  iconReferral: () => require('../assets/images/icon/icon_referral.png'),
  iconCCCD: () => require('../assets/images/icon/icon_cccd.png'),
  iconSurvey: () => require('../assets/images/icon/icon_survey.png'),
  iconEmpGrading: () => require('../assets/images/icon/icon_emp_grading.png'),
  iconKpi: () => require('../assets/images/icon/icon_kpi.png'),
  // A JPEG among PNGs: it has no transparency, so its background stays visible on a coloured tile.
  // The capital M belongs to the file name and matters on case-sensitive file systems.
  iconTaskManager: () => require('../assets/images/icon/icon_taskManager.jpg'),
  iconLaborProtection: () => require('../assets/images/icon/icon_labor_protection.png'),
  iconSmartGuard: () => require('../assets/images/icon/icon_smart_guard.png'),
  iconEvaluate: () => require('../assets/images/icon/icon_evaluate.png'),
  iconTrafficLight: () => require('../assets/images/icon/icon_traffic_light.png'),
  iconMeal: () => require('../assets/images/icon/icon_meal.png'),
  // An MP4, although it is typed as an image source like the rest: it needs a video player, which
  // can use the same `uri`. It isn't part of the bundle, so it needs the network.
  demoVideo: () => onFileServer('y_tuong/ytuong_39_1605261564675_SAU_YTUONG.mp4'),
  // Also read from the server, so the picture can be replaced there under the same path without a
  // new build.
  coverImage: () => onFileServer('covers/default.jpg'),
  iconProduct: () => require('../assets/images/icon/icon_product.png'),
  iconEPAY: () => require('../assets/images/icon/icon_epay.png'),
  iconWarning: () => require('../assets/images/icon_warning.png'),
  empty_image: () => require('../assets/images/empty_image.png'),
  reward_icon: () => require('../assets/images/icon_reward.png'),
  signApproval: () => require('../assets/images/sign_approval.png'),
  iconTimekeeping: () => require('../assets/images/icon/icon_timekeeping.png'),
  iconGate: () => require('../assets/images/icon/icon_gate.png'),
  iconGateReport: () => require('../assets/images/icon/icon_gate_report.png'),
  checkIn: () => require('../assets/images/icon/checkin.png'),
  iconInventory: () => require('../assets/images/icon/icon_inventory.png'),
  customerFollow: () => require('../assets/images/icon/customer_follow.png'),
  camera: () => require('../assets/images/openCamera.png'),
  kho_phu_lieu: () => require('../assets/images/inventory/kho_phu_lieu.png'),
  kho_nguyen_lieu: () => require('../assets/images/inventory/kho_nguyen_lieu.png'),
  kho_thanh_pham: () => require('../assets/images/inventory/kho_thanh_pham.png'),
  kho_setting: () => require('../assets/images/inventory/cai_dat.png'),
  truc_quan_phong_say: () => require('../assets/images/inventory/truc_quan_phong_say.png'),
  gembaWalk_icon: () => require('../assets/images/icon/icon_gemba.png'),
  nuoiPi: () => require('../assets/images/icon/money-box.png'),
  hiTech: () => require('../assets/images/icon/icon_hi_tech.png'),
  iconLum: () => require('../assets/images/icon/icon_lum.png'),
  iconVex: () => require('../assets/images/icon/icon_vex.png'),
  iconCoDang: () => require('../assets/images/icon/icon_co_dang.jpg'),
  cotton: () => require('../assets/images/inventory/cottonwool.png'),
  y_kien_nguoi_lao_dong: () => require('../assets/images/icon/y_kien_nguoi_lao_dong.png'),
};

/**
 * The pictures by the names the screens use. A new one is described in `tools/pictures/icons.ts`, drawn by
 * `npx tsx tools/pictures.ts`, and named above.
 */
export const AppImages = madeWhenUsed(pictures, (find: () => ImageSourcePropType) => find());
