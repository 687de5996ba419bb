import { mkdtempSync, readFileSync, writeFileSync } from 'fs';
import { tmpdir } from 'os';
import { join } from 'path';

const { demo, faultsOf, installation } = require('./installation');

/** A company's settings: the demo's, with a server of its own. */
const company = JSON.parse(JSON.stringify(demo).replaceAll('{server}', 'https://erp.example'));

/** The company's settings with some of them changed; `undefined` removes a setting. */
const changed = (changes: Record<string, unknown>) =>
  Object.entries(changes).reduce((settings, [path, value]) => {
    const [name, entry] = path.split('.');
    return { ...settings, [name]: entry ? { ...settings[name], [entry]: value } : value };
  }, company);

const address = 'an https:// address, or one on a base';
const [team] = demo.SEWING_TEAMS;

test.each([
  ['as the demo', {}, []],
  ['without what is yet to be agreed on', { ENDPOINTS_TO_AGREE: undefined }, []],
  [
    'with gaps in what is yet to be agreed on',
    { 'ENDPOINTS_TO_AGREE.UPDATE_CCCD_UPDATE': undefined, 'ENDPOINTS_TO_AGREE.NEWS_COMMENTS': '' },
    [],
  ],
  [
    'with a shorter address that was agreed on',
    { 'ENDPOINTS_TO_AGREE.DICTIONARY_EDIT': 'https://erp/tu-dien' },
    [],
  ],
  [
    'with more than the app reads, and less than the demo has',
    { MQTT: { pass: '{X}' }, 'FIREBASE_CONFIGS.appId': '1:2', SUPPORT_CHAT_URL: '', SEWING_TEAMS: [team] },
    [],
  ],
  ['with several names of a right', { 'RIGHTS.newsView': ['tinTucXem', 'tinTucSua'] }, []],
  [
    'with its placeholders in another order',
    { 'ENDPOINTS.OT_ADD_DEPARTMENT': 'https://erp/{phongBanID}?ot={id}' },
    [],
  ],
  ['with a page for the browser of the phone', { SUPPORT_PAGE_URL: 'http://help.example' }, []],
  [
    'without a base, an address and a right',
    { API_CBC: undefined, 'ENDPOINTS.LOGIN': undefined, 'RIGHTS.newsView': undefined },
    ['API_CBC is missing', 'ENDPOINTS: LOGIN is missing', 'RIGHTS: newsView is missing'],
  ],
  [
    'with misspelt names',
    { 'ENDPOINTS.LOG_IN': 'x', 'ENDPOINTS.LOGIN': '{API}login' },
    ['ENDPOINTS: nothing is called LOG_IN', 'No setting is called {API}'],
  ],
  [
    'with a misspelt table',
    { ENDPOINTS_TO_AGREE: undefined, ENDPOINT_TO_AGREE: demo.ENDPOINTS_TO_AGREE },
    ['ENDPOINT_TO_AGREE has to be called ENDPOINTS_TO_AGREE'],
  ],
  [
    'with other placeholders',
    { 'ENDPOINTS.LOGIN': 'https://erp:8080/login/{id}', 'ENDPOINTS.OT_DETAIL': 'https://erp/ot/{ma}' },
    [
      'ENDPOINTS: LOGIN needs no placeholder, not "https://erp:8080/login/{id}"',
      'ENDPOINTS: OT_DETAIL needs {id}, not "https://erp/ot/{ma}"',
    ],
  ],
  [
    'with bases that lack their end or their beginning',
    { API_ENDPOINT: 'https://erp/api', API_CBC: 'erp/', 'ENDPOINTS.DEVICE': '{API_ENDPOINT}device' },
    [
      'API_ENDPOINT needs a "/" at its end, not "https://erp/api"',
      `API_CBC needs ${address}, not "erp/"`,
      'ENDPOINTS: DEVICE needs a "/" at its end, not "{API_ENDPOINT}device"',
    ],
  ],
  [
    'with addresses that phones can not ask',
    {
      API_REPORT: '{server}/report/api/',
      SUPPORT_PAGE_URL: 'htp://help.example',
      'CHECK_IN_ICONS.exams': 'http://erp/BT.png',
      'ENDPOINTS.LOGIN': '',
      'ENDPOINTS.OT_LIST': 5,
      'ENDPOINTS_TO_AGREE.NEWS_COMMENTS': 'news/{id}',
    },
    [
      `API_REPORT needs ${address}, not "{server}/report/api/"`,
      `SUPPORT_PAGE_URL needs ${address}, not "htp://help.example"`,
      `CHECK_IN_ICONS: exams needs ${address}, not "http://erp/BT.png"`,
      `ENDPOINTS: LOGIN needs ${address}, not ""`,
      `ENDPOINTS: OT_LIST needs ${address}, not 5`,
      `ENDPOINTS_TO_AGREE: NEWS_COMMENTS needs ${address}, not "news/{id}"`,
    ],
  ],
  [
    'with bases that lead in a circle',
    { API_CBC: '{API_REPORT}', API_REPORT: '{API_CBC}' },
    [expect.stringMatching(/^\{API_\w+\} leads to no https:\/\/ address, but to "\{API_\w+\}"$/)],
  ],
  [
    'with an address on what is none',
    { 'ENDPOINTS.LOGIN': '{USER_ZELTA}login' },
    ['{USER_ZELTA} leads to no https:// address, but to "QEL999999"'],
  ],
  [
    'with entries of another kind',
    {
      FIREBASE_CONFIGS: { authDomain: 'x', projectId: 'x' },
      FIREBASE_SERVICE_ACCOUNT: 'app@erp.example',
      PARTY_MEMBERS: '179',
      TRUCK_HAULIERS: ['Năm Hiền', 'Tám Lợi', 'Hai Phước'],
      SEWING_TEAMS: [team, { ...team, phongBanID: '41' }],
      ENDPOINTS: [],
      'RIGHTS.newsView': '',
      'RIGHTS.chatView': [],
      'RIGHTS.chatAdmin': ['chat', ''],
      'REFUSAL.code': ['code'],
    },
    [
      'FIREBASE_CONFIGS: apiKey is missing',
      'FIREBASE_SERVICE_ACCOUNT needs fields such as email, not "app@erp.example"',
      'PARTY_MEMBERS needs a number, not "179"',
      'TRUCK_HAULIERS needs a list of 8, not ["Năm Hiền","Tám Lợi","Hai Phước"]',
      'SEWING_TEAMS 2: phongBanID needs a number, not "41"',
      'ENDPOINTS needs fields such as APP_VERSION, not []',
      'RIGHTS: chatView needs a text, not []',
      'RIGHTS: chatAdmin needs a text, not ["chat",""]',
      'RIGHTS: newsView needs a text, not ""',
      'REFUSAL: code needs a text, not ["code"]',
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
    API_ENDPOINT: '{IP_SERVER}api/',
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
