import { EnvConfig } from '@/config/EnvConfig';
import type { UserRecord } from '@/features/account/auth/types';
import { hasRight } from '@/utils/PermissionHelpers';

import type { GembaItem, GembaKind } from './types';

/** Manages the handlers of all findings. */
export const isGembaAdmin = hasRight('gembaWalkAdmin');

/** Handlers are managed by the person who recorded the finding, and by admins. */
export const managesHandlers = (finding: Pick<GembaItem, 'nguoiTao'> | undefined, user: UserRecord) =>
  !finding || (!!user.maNS_ID && finding.nguoiTao.maNS_ID === user.maNS_ID) || isGembaAdmin();

/** The kind of findings to show; `given` comes from the route params. */
export const kindOf = (given: number | undefined, user: UserRecord): GembaKind =>
  given === 1 ? 1 : user.laToTruong ? 2 : 3;

export function mayCreate(kind: GembaKind, user: UserRecord, login = EnvConfig.GEMBA_CREATE_LOGIN): boolean {
  const hasRole = { 1: user.laLanhDao, 2: user.laToTruong, 3: user.isNhanVien }[kind];
  return !!hasRole || (!!login && user.tenDangNhap === login);
}
