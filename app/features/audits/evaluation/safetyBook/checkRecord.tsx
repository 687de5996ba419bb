/*
 * Shared row for lists of checks, and the way from it to the check's screen.
 */
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { AppTexts } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { SafetyCheckRecord } from './types';

/**
 * Copies just the three route fields, so a whole record can be passed in without ending up in the
 * route's params.
 */
export const openCheck = ({ id_KiemTra, ngayKiemTra, hoTen }: App.Routes['SafetyBookCheck']) =>
  navigate('SafetyBookCheck', { id_KiemTra, ngayKiemTra, hoTen });

/** A check on any of the lists. */
export const renderCheck = ({ item }: { item: SafetyCheckRecord }) => (
  <InfoListItem
    title={formatDate(item.ngayKiemTra, 'DD/MM/YYYY')}
    description={item.hoTen}
    topRight={formatDate(item.ngayKiemTra, 'HH:mm:ss')}
    bottomRight={item.tenTrangThai}
    bottomRightStyle={AppTexts.strong}
    onPress={() => openCheck(item)}
  />
);
