import { features } from '@/features/registered';
import { Strings } from '@/i18n';
import { openRoute } from '@/navigation/routes';
import { dialogs } from '@/notices/dialogs';
import { device } from '@/platform/device';
import { openLink } from '@/platform/links';
import { asList } from '@/utils/common';
import { storageItem } from '@/utils/storageItem';

import { storeLink } from '../../account/auth/storeLink';
import type { MenuFunction } from './types';

/** An `androidVersion` from here on is a marker of the server, not a real build number, and is ignored. */
const ANDROID_CEILING = 100_000;
const RECENT = 5;

const history = storageItem<number[]>('history_menu', []);

/** Whether the app is too old for a function. */
function needsNewerBuild(
  { androidVersion, iosVersion }: Partial<MenuFunction>,
  { platform, buildNumber }: Pick<typeof device, 'platform' | 'buildNumber'> = device,
): boolean {
  if (platform === 'ios') return buildNumber < (iosVersion ?? 0);
  return buildNumber < (androidVersion ?? 0) && androidVersion! < ANDROID_CEILING;
}

const putRecent = (ids: number[], id: number) => [id, ...ids.filter(other => other !== id)].slice(0, RECENT);

/** IDs of the recently opened functions, newest first. */
export const getRecentFunctions = async () => asList<unknown>(await history.get());

export async function addRecentFunction(id: number) {
  await history.set(putRecent(await history.get(), id)).catch(() => {});
}

function open({ screen, params }: MenuFunction) {
  const opener = features.find(({ openTile }) => openTile && Object.hasOwn(openTile, screen))?.openTile;
  if (opener) opener[screen as App.RouteName]!();
  else openRoute(screen, { ...params });
}

/** Returns false if the app is too old for the function. */
export async function openFunction(tile: MenuFunction): Promise<boolean> {
  if (needsNewerBuild(tile)) {
    const { title, message } = Strings.screens.welcome.updateNeeded;
    if (await dialogs.ask(title, message, ['Cập nhật', 'Để sau'])) openLink(storeLink());
    return false;
  }
  open(tile);
  return true;
}

/** What a press on a home tile does. */
export async function openHomeFunction(tile: MenuFunction) {
  if (await openFunction(tile)) await addRecentFunction(tile.id);
}
