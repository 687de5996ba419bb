import { mkdtempSync, readFileSync, writeFileSync } from 'fs';
import { tmpdir } from 'os';
import { join } from 'path';

const { demo, faultsOf, installation } = require('./installation');

/** The demo's settings, some of them changed; what is undefined goes. */
const changed = (changes: Record<string, unknown>) =>
  Object.entries(changes).reduce((settings, [path, value]) => {
    const [name, entry] = path.split('.');
    return { ...settings, [name]: entry ? { ...settings[name], [entry]: value } : value };
  }, demo);

test.each([
  ['as the demo', {}, []],
  ['without what is yet to be agreed on', { ENDPOINTS_TO_AGREE: undefined }, []],
  ['with a gap in what is yet to be agreed on', { 'ENDPOINTS_TO_AGREE.UPDATE_CCCD_UPDATE': undefined }, []],
  [
    'with a shorter address that was agreed on',
    { 'ENDPOINTS_TO_AGREE.DICTIONARY_EDIT': 'https://erp/tu-dien' },
    [],
  ],
  ['without a base', { API_CBC: undefined }, ['API_CBC is missing']],
  ['without an address', { 'ENDPOINTS.LOGIN': undefined }, ['ENDPOINTS: LOGIN is missing']],
  ['with a misspelt base', { 'ENDPOINTS.LOGIN': '{API}login' }, ['No setting is called {API}']],
  ['with a misspelt key', { 'ENDPOINTS.LOG_IN': 'x' }, ['ENDPOINTS: nothing is called LOG_IN']],
  ['without a right', { 'RIGHTS.newsView': undefined }, ['RIGHTS: newsView is missing']],
  ['with several names of a right', { 'RIGHTS.newsView': ['tinTucXem', 'tinTucSua'] }, []],
  [
    'with another placeholder',
    { 'ENDPOINTS.OT_DETAIL': 'https://erp/ot/{ma}' },
    ['ENDPOINTS: OT_DETAIL needs {id}, not "https://erp/ot/{ma}"'],
  ],
  [
    'with a placeholder too many',
    { 'ENDPOINTS.LOGIN': 'https://erp:8080/login/{id}' },
    ['ENDPOINTS: LOGIN needs no placeholder, not "https://erp:8080/login/{id}"'],
  ],
  [
    'with its placeholders in another order',
    { 'ENDPOINTS.OT_ADD_DEPARTMENT': 'https://erp/{phongBanID}?ot={id}' },
    [],
  ],
  [
    'with bases that lack their end or their beginning',
    { API_ENDPOINT: 'https://erp/api', API_CBC: 'erp/', 'ENDPOINTS.DEVICE': '{API_ENDPOINT}device' },
    [
      'API_ENDPOINT needs a "/" at its end, not "https://erp/api"',
      'API_CBC needs a whole address, or one on a base, not "erp/"',
      'ENDPOINTS: DEVICE needs a "/" at its end, not "{API_ENDPOINT}device"',
    ],
  ],
  [
    'with what is no address',
    { 'ENDPOINTS.LOGIN': '', 'ENDPOINTS.OT_LIST': 5, 'ENDPOINTS_TO_AGREE.NEWS_COMMENTS': 'news/{id}' },
    [
      'ENDPOINTS: LOGIN needs a whole address, or one on a base, not ""',
      'ENDPOINTS: OT_LIST needs a whole address, or one on a base, not 5',
      'ENDPOINTS_TO_AGREE: NEWS_COMMENTS needs a whole address, or one on a base, not "news/{id}"',
    ],
  ],
  ['with an empty address that is yet to be agreed on', { 'ENDPOINTS_TO_AGREE.NEWS_COMMENTS': '' }, []],
  [
    'with rights that have no name',
    { 'RIGHTS.newsView': '', 'RIGHTS.iqaView': 5, 'RIGHTS.chatView': [], 'RIGHTS.chatAdmin': ['chat', ''] },
    [
      'RIGHTS: iqaView needs a name, not 5',
      'RIGHTS: chatView needs a name, not []',
      'RIGHTS: chatAdmin needs a name, not ["chat",""]',
      'RIGHTS: newsView needs a name, not ""',
    ],
  ],
])('an installation %s', (_, changes, faults) => {
  expect(faultsOf(changed(changes))).toEqual(faults);
});

test('the app is built with whole addresses and without what nothing in it reads; a fault ends the build', () => {
  const file = join(mkdtempSync(join(tmpdir(), 'settings-')), 'factory.json');
  const build = (changes: Record<string, unknown>) => {
    writeFileSync(file, JSON.stringify(changed(changes)));
    return JSON.parse(readFileSync(installation(file), 'utf8'));
  };
  const settings = build({
    API_ENDPOINT: 'https://erp.example/api/',
    'ENDPOINTS_TO_AGREE.UPDATE_CCCD_UPDATE': undefined,
    MQTT: { password: 'secret' },
  });
  expect(settings.ENDPOINTS.OT_DETAIL).toBe('https://erp.example/api/overtime/{id}');
  expect(settings.ENDPOINTS_TO_AGREE.UPDATE_CCCD_UPDATE).toBe('');
  expect(settings).not.toHaveProperty('MQTT');
  expect(() => build({ API_CBC: undefined })).toThrow(`${file} doesn't fit the app:\n  API_CBC is missing`);
  writeFileSync(file, '{ "API_CBC": }');
  expect(() => installation(file)).toThrow(`${file} can't be read: Unexpected token`);
});
