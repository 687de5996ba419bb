import { AppGlobals } from '@/notices/AppGlobals';

import type { SharedLink } from '.';

async function share({ title, message, url }: SharedLink) {
  if (navigator.share) return navigator.share({ title, text: message, url });
  await navigator.clipboard.writeText(`${message}\n${url}`);
  AppGlobals.showToast({ type: 'success', text1: 'Đã sao chép liên kết' });
}

/** Desktop browsers often have no share sheet: there the link is copied. */
export const shareLink = (link: SharedLink) => void share(link).catch(() => {});
