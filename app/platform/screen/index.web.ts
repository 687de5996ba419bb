const nothing = () => {};

export const lockPortrait = nothing;
export const lockLandscape = nothing;
export const unlockTurning = nothing;
export const keepSplash = nothing;
export const hideSplash = nothing;
