import { useUser } from '@/store/hooks';

/** Whose round it is and where, as the back end asks for it. */
export function useGuard() {
  const { username = '', donviID = 0 } = useUser();
  return { maNS_ID: username, khuVuc_ID: donviID };
}
