import type { Tab } from '@/features/manifest';
import { features } from '@/features/registered';

/** The tabs of the main screen that the user's rights give, from left to right. */
export function visibleTabs(): Tab[] {
  const shown = new Map<number, Tab>();
  for (const tab of features.flatMap(({ tabs = [] }) => tabs))
    if (!shown.has(tab.position) && tab.visible()) shown.set(tab.position, tab);
  return [...shown.values()].sort((a, b) => a.position - b.position);
}

export const isTab = (name: string) => visibleTabs().some(tab => tab.name === name);
