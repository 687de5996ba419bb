import type { ActionOutcome } from '@/store/outcomes';
import type { WriteKind } from '@/store/watchers';

import {
  applyInput,
  baseVersionsOf,
  canReset,
  dropEdits,
  type FormState,
  isUnsaved,
  markSent,
  mergeLoaded,
  resetForm,
  restoreForm,
  setSaved,
  settleForm,
  startForm,
  toDraft,
  unconfirmedOf,
} from './formState';

interface Roll {
  name: string;
  note: string;
}
type Event = (form: FormState<Roll>) => FormState<Roll>;

const start: Roll = { name: 'Cây 1', note: '' };
const type =
  (note: string): Event =>
  form =>
    applyInput(form, { note });
const read =
  (roll: Partial<Roll>): Event =>
  form =>
    mergeLoaded(form, roll);
const send: Event = form => markSent(form, form.value);
const end =
  (how: ActionOutcome, change: WriteKind = 'updates'): Event =>
  form =>
    settleForm(form, how, change);
const lose = (change: WriteKind): Event[] => [send, end('unconfirmed', change)];
const back: Event = form => resetForm(form);

const after = (events: Event[]) => events.reduce((form, event) => event(form), startForm(start));

test.each<[string, Event[], note: string, { unsaved?: boolean; tries?: number; kept?: string }]>([
  ['typed, and emptied again', [type('ố'), type('')], '', {}],
  ['typed on after it went out', [type('ố'), send, type('ố to')], 'ố to', { unsaved: true, kept: 'ố to' }],
  ['refused', [type('ố'), send, end('failed')], 'ố', { unsaved: true, kept: 'ố' }],
  ['stored', [type('ố'), send, end('done')], 'ố', {}],
  [
    'stored, and typed on',
    [type('ố'), send, type('ố to'), end('done')],
    'ố to',
    { unsaved: true, kept: 'ố to' },
  ],
  ['read as it was before it went out', [type('ố'), send, read({ note: '' }), end('done')], 'ố', {}],
  ['dropped while it is on its way', [type('ố'), send, type('ố to'), back, end('done')], 'ố', {}],

  // Nobody knows whether a new record is stored before the user has looked.
  ['a lost new one', [type('ố'), ...lose('creates')], 'ố', { unsaved: true, tries: 1, kept: 'ố' }],
  [
    'a lost new one, emptied and read as it began',
    [type('ố'), ...lose('creates'), type(''), read(start)],
    '',
    { tries: 1, kept: '' },
  ],
  ['a lost new one, read', [type('ố'), ...lose('creates'), read({ note: 'ố' })], 'ố', {}],
  ['a lost new one, begun anew', [type('ố'), ...lose('creates'), back], '', {}],
  [
    'a lost new one, refused the second time',
    [type('ố'), ...lose('creates'), send, back, end('failed')],
    'ố',
    { unsaved: true, tries: 1, kept: 'ố' },
  ],
  [
    'a lost step, whose record was read',
    [type('ố'), ...lose('transitions'), read({})],
    'ố',
    { unsaved: true, kept: 'ố' },
  ],

  // An unconfirmed correction has to be followed by another one, even if the user has restored the old values.
  [
    'a lost correction, set back by hand',
    [type('ố'), ...lose('updates'), type('')],
    '',
    { unsaved: true, tries: 1, kept: '' },
  ],
  [
    'a lost correction, set back by a press',
    [type('ố'), ...lose('updates'), back],
    '',
    { unsaved: true, tries: 1, kept: '' },
  ],
  [
    'a lost correction, read as it was',
    [type('ố'), ...lose('updates'), read({ note: '' })],
    'ố',
    { unsaved: true, tries: 1, kept: 'ố' },
  ],
  ['a lost correction, read', [type('ố'), ...lose('updates'), read({ note: 'ố' })], 'ố', {}],
  ['a lost correction, stored', [type('ố'), ...lose('updates'), type(''), send, end('done')], '', {}],

  // Closed meanwhile.
  [
    'given up but for what went out',
    [type('ố'), send, type('ố to'), dropEdits, end('failed')],
    'ố',
    { unsaved: true, kept: 'ố' },
  ],
  [
    'corrected while it went out again',
    [type('ố'), ...lose('updates'), send, type('ố to'), end('failed')],
    'ố to',
    { unsaved: true, tries: 1, kept: 'ố to' },
  ],
])('%s', (_, events, note, { unsaved = false, tries = 0, kept }) => {
  const form = after(events);
  expect({
    note: form.value.note,
    unsaved: isUnsaved(form),
    tries: unconfirmedOf(form)?.versions.length ?? 0,
    kept: toDraft(form)?.value.note,
  }).toEqual({ note, unsaved, tries, kept });
});

test('treats input in flight as possibly saved if the app ends', () => {
  const kept = toDraft(after([type('ố'), send]))!;
  expect(kept.unconfirmed).toEqual({ kind: 'create', versions: [{ ...start, note: 'ố' }] });
  const found = restoreForm(kept, { ...start, name: 'Cây 2' });
  expect(found).toMatchObject({ value: { note: 'ố' }, stored: { name: 'Cây 2' } });
});

test('takes over colleagues’ changes in fields that the user hasn’t changed', () => {
  const form = after([type('ố'), read({ name: 'Cây 2', note: 'rách' })]);
  expect(form.value).toEqual({ name: 'Cây 2', note: 'ố' });
  expect(baseVersionsOf(form)).toEqual([{ name: 'Cây 2', note: '' }]);
  expect(back(form).value.note).toBe('rách');
  expect(canReset(after([type('ố'), ...lose('updates'), back]))).toBe(false);
});

test('applies a response only to the part of the form that was sent', () => {
  const partOf = ({ name }: Roll) => name;
  const first = after([type('ố'), ...lose('creates')]);
  const second = markSent(applyInput(first, { name: 'Cây 2' }), { ...start, name: 'Cây 2' });
  expect(unconfirmedOf(second, partOf)).toBeUndefined();
  const stored = settleForm(setSaved(second, { note: '' }), 'done', 'creates', partOf);
  expect(unconfirmedOf(stored, partOf)).toBeUndefined();
  expect(unconfirmedOf(applyInput(stored, start), partOf)?.versions).toHaveLength(1);
});

test.each<WriteKind>(['creates', 'updates'])(
  'keeps no draft of a lost part once another one is saved in its place (%s)',
  change => {
    const partOf = ({ name }: Roll) => name;
    const first = after([type('ố'), ...lose(change)]);
    expect(toDraft(first, undefined, partOf)).toBeDefined();
    const second = applyInput(first, { name: 'Cây 2' });
    const sent = markSent(second, second.value, change);
    expect(toDraft(sent, undefined, partOf)).toBeDefined();
    const stored = settleForm(setSaved(sent, { name: '', note: '' }), 'done', change, partOf);
    expect(toDraft(stored, undefined, partOf)).toBeUndefined();
  },
);

test('clears a choice when the field it depends on changes', () => {
  const entered: { unit: string; team?: string; note: string } = { unit: 'A', team: 'A1', note: '' };
  const form = applyInput(startForm(entered), { note: 'gấp' }, { unit: ['team'] });
  expect(form.value.team).toBe('A1');
  expect(applyInput(form, { unit: 'B' }, { unit: ['team'] }).value).toEqual({ unit: 'B', note: 'gấp' });
});
