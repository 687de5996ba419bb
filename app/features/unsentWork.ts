import { unsavedScreens } from '@/components/unsaved/draftSlots';
import { anyUnsaved } from '@/components/unsaved/UnsavedGuard';
import { sendingScreens } from '@/store/watchers';

import { features } from './registered';

/**
 * If a feature can't say whether it has unsent work, it counts as having some: a needless warning costs less
 * than lost work.
 */
async function titleOfUnsent({ unsent }: (typeof features)[number]) {
  const isThere = await unsent?.isThere().catch(() => true);
  return isThere ? unsent!.title : undefined;
}

/**
 * Titles of the screens with changes that the back end hasn't saved, or hasn't confirmed yet, and that could be lost on
 * signing out; undefined if there are none. The list can be empty, as not every screen has a title.
 */
export async function unsentWork(): Promise<string[] | undefined> {
  const screens = [...unsavedScreens(), ...sendingScreens()];
  const titles = (await Promise.all(features.map(titleOfUnsent))).filter(title => title !== undefined);
  if (!screens.length && !titles.length && !anyUnsaved()) return undefined;
  return [...new Set([...screens, ...titles])].filter(Boolean);
}

/** Titles of the features whose unsent changes don't name their owner, and would be lost if another user signed in. */
export async function unownedWork(): Promise<string[]> {
  const titles = await Promise.all(features.filter(({ unsent }) => !unsent?.hasOwner).map(titleOfUnsent));
  return titles.filter(title => title !== undefined);
}

/** Maximum number of titles in a dialog. */
const NAMED = 2;

/** Puts the titles into a warning. */
export function withPlaces(text: string, titles: string[]): string {
  const others = titles.length > NAMED ? ` và ${titles.length - NAMED} màn hình khác` : '';
  const where = titles.length ? ` (${titles.slice(0, NAMED).join(', ')}${others})` : '';
  return text.replace('{where}', () => where);
}
