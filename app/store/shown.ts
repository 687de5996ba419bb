/** How data on screen is reloaded, and why. */
export interface Reload {
  /** Whether the screen stays uncovered meanwhile. */
  inBackground: boolean;
  /** How many milliseconds the user was in other apps, or Infinity if the reload has another reason. */
  away: number;
}

/** Functions that reload what is on screen; `useLoad` and `useReloadListener` register them. */
export const reloads = new Set<(how: Reload) => void>();

/** Reloads what is on screen, for example because a change was saved only after its own screen was closed. */
export const reloadShown = () => reloads.forEach(reload => reload({ inBackground: false, away: Infinity }));

/** Reloads what is on screen when the user returns from other apps, without covering it. */
export const reloadAfter = (away: number) => reloads.forEach(reload => reload({ inBackground: true, away }));
