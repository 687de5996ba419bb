import { extensionOf } from '@/utils/fileTypes';

import type { LabTest } from './types';

/** Attachments, and reports without one, get a name that tells what they are. */
export const nameFor = (address: string) => `temporaryfile.${extensionOf(address)}`;

const isPdf = (name: string) => /\.pdf/i.test(name);

/** The report of a test, if there is one. A PDF is shown in the app, at an address that tells what it is. */
export function reportFileOf({ urlFileBaoCao: address, tenFileBaoCao }: LabTest) {
  if (!address) return undefined;
  const name = tenFileBaoCao || nameFor(address);
  const pdf = isPdf(name) ? (isPdf(address) ? address : `${address}#.pdf`) : undefined;
  return { address, name, pdf };
}
