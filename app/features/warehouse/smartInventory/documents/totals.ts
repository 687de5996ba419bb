/*
 * Adds up issued quantities and rounds once, after the summing; an empty list gives 0.
 */
import { sumOf } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { IssuedRoll } from '../types';

type Issued = Pick<IssuedRoll, 'soLuong_Xuat'>;

export const issuedOf = ({ soLuong_Xuat }: Issued) => soLuong_Xuat;

/** Total issued quantity of these rolls. */
export const totalIssued = (rolls: readonly Issued[]) => rounded(sumOf(rolls, issuedOf));
