import { common } from './common';

/**
 * Every fixed text, read by path: `Strings.screens.auth.loginTitle`. The groups under `screens` come from the
 * features, which put them here while the app loads, so read them when drawing, not when a module loads.
 */
export const Strings = { common, screens: {} as App.Texts, test1: { title: 'Danh sách người dùng' } };
