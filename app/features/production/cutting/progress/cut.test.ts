import {
  type CutEntry,
  isUsedUp,
  newEntry,
  newestCut,
  recordOf,
  restsOf,
  scannedInto,
  shortageOf,
  storedEntry,
  typed,
  validateCut,
} from './cut';
import { planItem, rollScanResult, tienDoCatItem } from './types';

const entry = (fields: Partial<CutEntry> = {}): CutEntry => ({
  ...newEntry('Lan'),
  ...fields,
});

test.each([
  ['50', '10', '4.5', { cayCon: 5, dauTam: 0 }],
  ['50', '10', '4.8', { cayCon: 0, dauTam: 2 }],
  ['40', '10', '4', { cayCon: 0, dauTam: 0 }],
  ['30', '', '', { cayCon: 30, dauTam: 0 }],
  ['20', '10', '4', { cayCon: 0, dauTam: 0 }],
  // With binary floats, an end piece of 9e-16 would be left.
  ['6.9', '3', '2.3', { cayCon: 0, dauTam: 0 }],
  // With binary floats, the rest would be slightly too short for the ply that it is long enough for.
  ['29.4', '5', '4.9', { cayCon: 4.9, dauTam: 0 }],
])('of %p m, %p plies of %p m leave %p', (soM, soLaThucTe, chieuDai_SoDoMau, rests) =>
  expect(restsOf({ soM, soLaThucTe, chieuDai_SoDoMau })).toEqual(rests),
);

test('a roll that is too short, or used up, says so', () => {
  const short = entry({ soM: '38.5', soLaThucTe: '10', chieuDai_SoDoMau: '4' });
  expect([shortageOf(short), restsOf(short)]).toEqual([1.5, { cayCon: 0, dauTam: 0 }]);
  expect(shortageOf({ ...short, soM: '' })).toBe(0);
  const scan = (qty_SoM: number) => ({
    ...entry(),
    ...scannedInto(entry(), { ...rollScanResult, soCayVai: 'C1', qty_SoM }),
  });
  expect([entry(), scan(0), scan(2), { ...scan(0), cayVai: 'C2' }].map(isUsedUp)).toEqual([
    false,
    true,
    false,
    false,
  ]);
});

test.each([
  ['soYds', '100', { soYds: '100', soM: '91.400', cayCon: 91.4 }],
  ['soM', '91.4', { soM: '91.4', soYds: '100.000', cayCon: 91.4 }],
  ['soM', '30', { soM: '30', soYds: '32.823', cayCon: 30 }],
  ['soM', '', { soM: '', soYds: '', cayCon: 0 }],
  // Other fields don't change the saved rest of the roll.
  ['ghiChu', 'ố', { ghiChu: 'ố' }],
] as const)('%s typed as %p gives %p', (field, text, change) =>
  expect(typed(entry(), field, text)).toMatchObject(change),
);

test('requires the mandatory fields, and numbers above 0', () => {
  const whole = { cayVai: 'C1', soLot: '2', soM: '30', soYds: '32', soLaThucTe: '0', thuTuBanCat: '1' };
  expect(validateCut(entry({ ...whole, chieuDai_SoDoMau: '4' }))).toEqual({});
  expect(Object.keys(validateCut(entry({ ...whole, soYds: '0', soM: '-3' })))).toEqual([
    'soM',
    'soYds',
    'chieuDai_SoDoMau',
  ]);
});

describe('order, material and supplier', () => {
  const roll = { ...rollScanResult, soCayVai: 'C1', lot_No: '2', po_No: 'PO-1', id_VatTu: 5, qty_SoM: 40 };
  const scanned = entry(scannedInto(entry(), roll));
  const kept = { PO_No: 'PO-1', id_VatTu: 5 };
  test.each([
    [{}, kept],
    [{ cayVai: 'C9' }, kept],
    [
      { cayVai: 'C9', soLot: '9' },
      { PO_No: '', id_VatTu: 0 },
    ],
  ])('of the scanned roll, with %p typed over it, are %p', (change, sent) =>
    expect(recordOf({ ...scanned, ...change }, planItem, undefined)).toMatchObject(sent),
  );

  test('are sent again for a saved roll', () => {
    const stored = { ...tienDoCatItem, cayVai: 'C1', cayVai_PO_VatTu: 'PO-1', cayVai_ID_VatTu: 5 };
    expect(recordOf(storedEntry(stored), planItem, 4711)).toMatchObject({ ...kept, idTienDoCat: 4711 });
  });
});

test('merges one user’s length and another’s note for the same cut roll', async () => {
  const stored = { ...tienDoCatItem, cayVai: 'C1', cayVai_SoMet: 50, soLa_ThucTe: 9, chieuDai_SoDoMau: 5 };
  const from = storedEntry({ ...stored, vatTu_CayCon: 5 });
  const own = { ...from, ...typed(from, 'soLaThucTe', '10') };
  const newest = storedEntry({ ...stored, vatTu_CayCon: 5, ghiChu: 'ố' });
  const [sent, begun, now] = [own, from, newest].map(entry => recordOf(entry, planItem, 7));
  expect(await newestCut(sent, [begun], now)).toEqual({ ...sent, ghiChu: 'ố' });
  expect(sent).toMatchObject({ soLa_ThucTe: 10, cayCon: 0 });
});
