import { mockServiceUrl } from '../mockServices';

const LABEL = 'bundle';

/** Kept for the tab: reloading it is "restarting on the new bundle". */
export async function installedBundle(): Promise<string | undefined> {
  return sessionStorage.getItem(LABEL) ?? undefined;
}

const offered = async (): Promise<string | undefined> =>
  (await (await fetch(mockServiceUrl('bundle'))).json()).label;

export async function isBundleOffered(): Promise<boolean> {
  const label = await offered();
  return Boolean(label) && label !== (await installedBundle());
}

export async function syncBundle(onProgress: (fraction: number) => void, mayRestart: () => Promise<boolean>) {
  const label = await offered();
  for (let part = 1; part <= 4; part++) {
    onProgress(part / 4);
    await new Promise(resolve => setTimeout(resolve, 200));
  }
  if (!label) throw new Error('Không có bản cập nhật');
  if (!(await mayRestart())) return;
  sessionStorage.setItem(LABEL, label);
  location.reload();
}
