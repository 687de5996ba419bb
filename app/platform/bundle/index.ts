import * as Updates from 'expo-updates';

import { storageItem } from '@/utils/storageItem';

/** The label of the script bundle installed over the air, "v" and a number; none when the built-in one runs. */
export async function installedBundle(): Promise<string | undefined> {
  if (Updates.isEmbeddedLaunch) return undefined;
  const { extra } = Updates.manifest as { extra?: { expoClient?: { extra?: { bundleLabel?: string } } } };
  return extra?.expoClient?.extra?.bundleLabel;
}

/** The bundle for which the app has restarted last. */
const restartedFor = storageItem('restarted_for_bundle', '');

/**
 * Phones download any newer bundle, but start only one for their own native half: any other would be offered again after each
 * restart.
 */
async function mayStart(manifest: Updates.Manifest | undefined) {
  if (!manifest || !('runtimeVersion' in manifest)) return false;
  return manifest.runtimeVersion === Updates.runtimeVersion && manifest.id !== (await restartedFor.get());
}

export async function isBundleOffered(): Promise<boolean> {
  return Updates.isEnabled && mayStart((await Updates.checkForUpdateAsync()).manifest);
}

let running: Promise<void> | undefined;

async function sync(onProgress: (fraction: number) => void, mayRestart: () => Promise<boolean>) {
  const listener = Updates.addUpdatesStateChangeListener(({ context }) =>
    onProgress(context.downloadProgress),
  );
  let manifest: Updates.Manifest | undefined;
  try {
    ({ manifest } = await Updates.fetchUpdateAsync());
  } finally {
    listener.remove();
  }
  if (!manifest || !(await mayStart(manifest)) || !(await mayRestart())) return;
  await restartedFor.set(manifest.id);
  await Updates.reloadAsync();
}

/**
 * Downloads the newer bundle and restarts the app on it, unless it may not restart: then the bundle starts with the app's next
 * start. A call while one runs joins it.
 */
export const syncBundle = (...how: Parameters<typeof sync>) =>
  (running ??= sync(...how).finally(() => (running = undefined)));
