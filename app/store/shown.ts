import { withCover } from '@/notices/senders';

/**
 * Functions that reload what is on screen; `useLoad` and `useReloadListener` register them. `away`: how many
 * milliseconds the user was in other apps, or Infinity if the reload has another reason.
 */
export const reloads = new Set<(away: number) => void>();

/** Reloads what is on screen, for example because a change was saved only after its own screen was closed. */
export const reloadShown = () => reloads.forEach(reload => reload(Infinity));

/** Reloads what is on screen when the user returns from other apps, without covering it. */
export const reloadAfter = (away: number) => withCover(false, () => reloads.forEach(reload => reload(away)));
