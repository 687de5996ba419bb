import { extensionOf } from '@/utils/fileTypes';

import type { LabTest } from './types';

/** Attachments, and reports without one, get a name that tells what they are. */
export const nameFor = (address: string) => `temporaryfile.${extensionOf(address)}`;

const isPdf = (name: string) => /\.pdf/i.test(name);

/**
 * The report file of a test, if there is one. PDFs open in the app: the viewer recognizes them by ".pdf" in the
 * URL.
 */
export function reportFileOf({ urlFileBaoCao: address, tenFileBaoCao }: LabTest) {
  if (!address) return undefined;
  const name = tenFileBaoCao || nameFor(address);
  const pdf = isPdf(name) ? (isPdf(address) ? address : `${address}#.pdf`) : undefined;
  return { address, name, pdf };
}
