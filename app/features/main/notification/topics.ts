import type { UserRecord } from '../../account/auth/types';

/** The topics a user's phone listens to, in the order in which they are subscribed. */
export function topicsOf(user?: UserRecord): string[] {
  if (!user) return [];
  const topics = [
    user.isBaoVe && user.username,
    user.maNS,
    user.isNhanVien && 'internal_documents',
    user.phongBanID != null && `phongban_${user.phongBanID}`,
    user.maChiNhanh && `chinhanh_${user.maChiNhanh}`,
    'all',
  ];
  return topics.filter(topic => typeof topic === 'string' && topic !== '') as string[];
}

/** Topics that end with the sign-out; those of department, branch and company stay subscribed. */
export function personalTopicsOf(user?: UserRecord): string[] {
  const own = [user?.maNS, user?.isBaoVe && user.username].filter(Boolean) as string[];
  return [...own, 'internal_documents'];
}
