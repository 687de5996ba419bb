const nothing = () => {};

export const lockPortrait = nothing;
export const lockLandscape = nothing;
export const unlockTurning = nothing;
export const keepSplash = nothing;
export const hideSplash = nothing;

/** Known before the first draw; the provider reports whatever differs. */
export const windowMetrics = {
  frame: {
    x: 0,
    y: 0,
    width: document.documentElement.offsetWidth,
    height: document.documentElement.offsetHeight,
  },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
