import * as Updates from 'expo-updates';

/** The label of the script bundle installed over the air, "v" and a number; none when the built-in one runs. */
export async function installedBundle(): Promise<string | undefined> {
  if (Updates.isEmbeddedLaunch) return undefined;
  const { extra } = Updates.manifest as { extra?: { expoClient?: { extra?: { bundleLabel?: string } } } };
  return extra?.expoClient?.extra?.bundleLabel;
}

export async function isBundleOffered(): Promise<boolean> {
  return Updates.isEnabled && (await Updates.checkForUpdateAsync()).isAvailable;
}

let running: Promise<void> | undefined;

async function sync(onProgress: (fraction: number) => void, beforeRestart: () => Promise<unknown>) {
  const listener = Updates.addUpdatesStateChangeListener(({ context }) =>
    onProgress(context.downloadProgress),
  );
  try {
    await Updates.fetchUpdateAsync();
  } finally {
    listener.remove();
  }
  await beforeRestart();
  await Updates.reloadAsync();
}

/** Downloads the newer bundle and restarts the app on it. A call while one runs joins it. */
export const syncBundle = (...how: Parameters<typeof sync>) =>
  (running ??= sync(...how).finally(() => (running = undefined)));
