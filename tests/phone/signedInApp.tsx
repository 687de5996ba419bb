import {
  act,
  create,
  type ReactTestInstance,
  type ReactTestRenderer,
  type ReactTestRendererJSON,
} from 'react-test-renderer';

import { ReplyForm } from '@/components/screens/ReplyForm';
import { doLogout } from '@/features/account/auth/actions';
import { getCurrentRouteName, reset } from '@/navigation/NavigationService';
import { FormScrollView } from '@/platform/keyboard';
import { perform } from '@/store/dispatch';

import { until, withBackEnd } from '../backEnd';

type Drawn = ReactTestRendererJSON | string | null;

const children = (node: Drawn | Drawn[]): Drawn[] =>
  Array.isArray(node) ? node : (typeof node === 'object' && node?.children) || [];

/** Text that stands in no `Text`: the browser draws it, a phone closes the app. */
const looseTexts = (node: Drawn | Drawn[]): string[] =>
  typeof node === 'string'
    ? [node]
    : node && 'type' in node && node.type === 'Text'
      ? []
      : children(node).flatMap(looseTexts);

/** Each text as a reader sees or hears it, however many pieces it was made of. */
function textsIn(node: Drawn | Drawn[]): string[] {
  if (typeof node === 'string') return [node];
  const inside = children(node);
  if (!node || !('type' in node)) return inside.flatMap(textsIn);
  const { value, accessibilityLabel, 'aria-label': label = accessibilityLabel } = node.props;
  const texts = inside.flatMap(textsIn);
  return [value, label]
    .filter(text => typeof text === 'string')
    .concat(node.type === 'Text' ? texts.join('') : texts);
}

/** The addresses of the pictures, or what they hold. */
const picturesIn = (node: Drawn | Drawn[]): string[] => [
  ...(node && typeof node === 'object' && 'type' in node && node.type === 'Image'
    ? [JSON.stringify(node.props.source)]
    : []),
  ...children(node).flatMap(picturesIn),
];

/** A part of what is drawn: how many texts stand in it, whether they say anything, and after what its blank rows stand. */
interface Part {
  texts: number;
  says: boolean;
  blanks: string[];
}

/** Where rows stand whose texts all are empty, by the text before them. Signs say nothing by themselves. */
function blanksIn(drawn: Drawn | Drawn[]) {
  let last = '';
  const look = (node: Drawn | Drawn[]): Part => {
    const before = last;
    if (typeof node === 'string' || (node && 'type' in node && /^Text(Input)?$/.test(node.type))) {
      const text = textsIn(node)
        .join('')
        .replace(/\p{Co}/gu, '')
        .trim();
      last = text || last;
      return { texts: 1, says: text !== '', blanks: [] };
    }
    const inside = children(node).map(look);
    const says = inside.some(part => part.says) || picturesIn(node).length > 0;
    const texts = inside.reduce((sum, part) => sum + part.texts, 0);
    return { texts, says, blanks: says ? inside.flatMap(blanksOf) : [before] };
  };
  const blanksOf = ({ texts, says, blanks }: Part) => (says || texts > 1 ? blanks : []);
  return blanksOf(look(drawn));
}

/** What a screen has come to, once it is at rest. */
export interface Seen {
  texts: string[];
  pictures: string[];
  looseTexts: string[];
  /** Rows in which nothing stands, by the text before them. */
  blankRows: string[];
  /** What React or the app had to say on the console. */
  complaints: string[];
  /** What the back end refused. */
  refusals: string[];
  /** Every value the back end sent, as a text. */
  read: string[];
  /** Something can be typed, or it is a blank form that begins with a choice. */
  isForm: boolean;
}

const valuesIn = (value: unknown): string[] =>
  value && typeof value === 'object' ? Object.values(value).flatMap(valuesIn) : [String(value)];

/** Where words are written: numbers, codes and addresses have rules of their own. */
const takesWords = ({ type, props }: ReactTestInstance) =>
  (type as unknown) === 'TextInput' &&
  typeof props.value === 'string' &&
  props.editable !== false &&
  [undefined, 'default'].includes(props.keyboardType) &&
  [undefined, 'sentences', 'words'].includes(props.autoCapitalize);

/** The whole app, signed in as somebody who may do everything, for the tests of a file. */
export function signedInApp(clock?: string) {
  let app: ReactTestRenderer;
  let running = 0;
  let replies: XMLHttpRequest[] = [];
  const complaints = jest.spyOn(console, 'error').mockImplementation();
  // Misspelt icons count; that one of the main screen's tabs bears its name doesn't.
  jest.spyOn(console, 'warn').mockImplementation((text: string) => {
    if (text.includes('not a valid icon')) console.error(text);
  });

  const { send } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.send = function (body) {
    running++;
    this.addEventListener('loadend', () => {
      running--;
      replies.push(this);
    });
    send.call(this, body);
  };

  /** Until the screen's code and data have come. */
  async function settle() {
    for (let quiet = 0; quiet < 2; quiet = running ? 0 : quiet + 1)
      await act(() => new Promise(resolve => setTimeout(resolve, 5)));
  }

  const host = (match: object) =>
    app.root.find(
      ({ type, props }) =>
        typeof type === 'string' && Object.entries(match).every(([key, value]) => props[key] === value),
    );

  // Nobody stops a phone's timers when its tests end: signed in, its chat would go on trying to connect.
  afterAll(() => act(async () => void (await perform(doLogout()))));
  withBackEnd(clock);
  beforeAll(async () => {
    // Not before: it starts by being imported, also where all tests of the file are left out.
    const { AppRoot } = await import('@/AppRoot');
    await act(async () => {
      app = create(<AppRoot />);
    });
    await settle();
    await act(async () => host({ placeholder: 'Mã nhân sự' }).props.onChangeText('QEL000001'));
    await act(async () => host({ placeholder: 'Mật khẩu' }).props.onChangeText('demo123'));
    await act(async () => host({ accessibilityLabel: 'Đăng nhập' }).props.onClick());
    await until(async () => (await settle(), getCurrentRouteName() === 'Home'));
  }, 300_000);
  afterAll(() => act(async () => app.unmount()));

  /** What there is to see once the screen is at rest. */
  async function look(): Promise<Seen> {
    await settle();
    const drawn = app.toJSON();
    return {
      isForm:
        app.root.findAll(
          ({ type, parent }) =>
            (type as unknown) === 'TextInput' || (type === FormScrollView && parent?.type !== ReplyForm),
        ).length > 0,
      texts: textsIn(drawn),
      pictures: picturesIn(drawn),
      looseTexts: looseTexts(drawn),
      blankRows: blanksIn(drawn),
      complaints: complaints.mock.calls.map(call => call.map(String).join(' ')),
      refusals: replies
        .filter(({ status }) => status >= 400)
        .map(({ responseURL, status, responseText }) => `${status} ${responseURL}: ${responseText}`),
      read: replies.flatMap(({ responseText: text }) => {
        try {
          return valuesIn(JSON.parse(text));
        } catch {
          return [text];
        }
      }),
    };
  }

  /** Opens a screen with nothing under it. */
  async function open(route: string, params?: object) {
    replies = [];
    complaints.mockClear();
    await act(async () => reset(route as 'AuthReset', params as App.Routes['AuthReset']));
    return look();
  }

  /** The fields that don't show a text as it is typed there: one more blank at its end, then nothing, then typed on. */
  async function misspelling(): Promise<string[]> {
    const faults: string[] = [];
    for (const field of app.root.findAll(takesWords)) {
      const { value, placeholder, 'aria-label': label = placeholder } = field.props;
      for (const typed of [`${value} `, '', 'a', value]) {
        await act(async () => field.props.onChangeText(typed));
        const shown = field.props.value;
        if (shown !== typed) faults.push(`${label}: "${shown}" where "${typed}" was typed`);
      }
    }
    return faults;
  }

  /** As Android does when the phone's letters are made larger: the script goes on, and with it what it knows. */
  async function drawAnew() {
    const { AppRoot } = await import('@/AppRoot');
    await act(async () => app.unmount());
    await act(async () => {
      app = create(<AppRoot />);
    });
    return look();
  }
  return { open, look, misspelling, drawAnew };
}
