import { asList, type Told } from '@/utils/common';
import { checkAnd_GetNumber } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { TheKhoCuonItem } from '../types';

type Issued = Pick<TheKhoCuonItem, 'soLuong_Xuat'>;

export const issuedOf = ({ soLuong_Xuat }: Issued) => soLuong_Xuat;

/** What has been issued of all these rolls. */
export const totalIssued = (rolls: Told<Issued>) =>
  rounded(asList(rolls).reduce((sum, roll) => sum + checkAnd_GetNumber(issuedOf(roll)), 0));
