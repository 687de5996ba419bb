/** The version the Android store lists for an app; its page holds it as the first bracketed version text. */
export async function listedVersion(packageId: string): Promise<string> {
  const page = await (await fetch(`https://play.google.com/store/apps/details?id=${packageId}&hl=vi`)).text();
  const version = /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1];
  if (!version) throw new Error('Không đọc được phiên bản trên cửa hàng');
  return version;
}
