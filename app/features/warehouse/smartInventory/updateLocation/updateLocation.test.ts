import type { CodeReply } from '../lookUp';
import type { PackingListItem, TheKhoCuonItem } from '../types';
import { withScanned } from './rules';

const card = (id_TheKhoCuon: number) => ({ id_TheKhoCuon }) as TheKhoCuonItem;
const line = (id_ItemDetail: number) => ({ id_ItemDetail }) as PackingListItem;

test.each<[string, CodeReply, [cards: number[], lines: number[]] | undefined]>([
  ['a roll in stock', { type: 'the_kho_cuon', result: [card(2)] }, [[1, 2], [1]]],
  ['a delivered roll', { type: 'item_detail', result: [line(2)] }, [[1], [1, 2]]],
  ['one that is there already', { type: 'the_kho_cuon', result: [card(1)] }, [[1], [1]]],
  ['nothing', { type: 'the_kho_cuon', result: [] }, undefined],
  ['a location', { type: 'location', result: { id_ViTriKho: 1, ma_ViTriKho: 'A1', id_Kho: 1 } }, undefined],
])('the label read is of %s', (_, found, ids) => {
  const rolls = withScanned({ listTheKhoCuon: [card(1)], listItemDetail: [line(1)] }, found);
  expect(
    rolls && [
      rolls.listTheKhoCuon.map(({ id_TheKhoCuon }) => id_TheKhoCuon),
      rolls.listItemDetail.map(({ id_ItemDetail }) => id_ItemDetail),
    ],
  ).toEqual(ids);
});
