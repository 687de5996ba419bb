import { useUser } from '@/store/hooks';

/** The guard and their area, as patrol requests need them. */
export function useGuard() {
  const { username = '', donviID = 0 } = useUser();
  return { maNS_ID: username, khuVuc_ID: donviID };
}
