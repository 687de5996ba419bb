import type { Tab } from '@/features/manifest';
import { features } from '@/features/registered';
import { dialogs } from '@/notices/dialogs';
import { AppStore } from '@/store/AppStore';

import { navigate } from './NavigationService';

/** The tabs of the main screen that the user's rights give, from left to right. */
export function visibleTabs(): Tab[] {
  const shown = new Map<number, Tab>();
  for (const tab of features.flatMap(({ tabs = [] }) => tabs))
    if (!shown.has(tab.position) && tab.visible()) shown.set(tab.position, tab);
  return [...shown.values()].sort((a, b) => a.position - b.position);
}

const isTab = (name: string) => visibleTabs().some(tab => tab.name === name);

export const isRoute = (name: string): name is keyof App.Routes =>
  features.some(({ routes = {} }) => Object.hasOwn(routes, name)) || isTab(name);

/**
 * Opens a route named by the back end, a message or a tile. One the app doesn't have yet says so: nothing that
 * can be pressed may lead nowhere without a word.
 */
export function openRoute(name: string, params?: object) {
  if (isTab(name)) return navigate('Home', { screen: name, params });
  if (isRoute(name)) return navigate(name as 'Home', params);
  const [title, message] = AppStore.getState().AuthReducer.messages.functionUpdating.split('\n');
  dialogs.tell(title, message);
}
