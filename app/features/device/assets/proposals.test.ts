/*
 * Checks the texts that refuse a proposal, and the undefined that lets it through, against lists
 * of earlier proposals.
 */
import { proposalRefusal } from './proposals';

const taken = { idLoaiDeNghi: 1, isTiepNhan: 'QEL000431' };
/**
 * Left out, `isTiepNhan` is undefined, which has to count as waiting just like false.
 */
const waiting = (idLoaiDeNghi: number, isTiepNhan?: boolean) => ({ idLoaiDeNghi, isTiepNhan });

test.each([
  ['no reason', [], ' ', 'Vui lòng nhập lý do'],
  ['nothing proposed yet', [], 'Hỏng', undefined],
  ['all taken up', [taken], 'Hỏng', undefined],
  [
    'the first that waits',
    [taken, waiting(3, false), waiting(2)],
    'Hỏng',
    'Thiết bị đã được: Đề nghị điều chuyển',
  ],
  ['a kind that the app does not know', [waiting(9)], 'Hỏng', 'Thiết bị đã được đề nghị'],
])('a proposal where there is %s', (_, listDeNghi, reason, refusal) => {
  expect(proposalRefusal({ listDeNghi }, reason)).toBe(refusal);
});
