import {
  act,
  create,
  type ReactTestInstance,
  type ReactTestRenderer,
  type ReactTestRendererJSON,
} from 'react-test-renderer';

import { FetchedForm } from '@/components/screens/FetchedForm';
import { doLogout } from '@/features/account/auth/actions';
import { getCurrentRouteName, reset } from '@/navigation/NavigationService';
import { FormScrollView } from '@/platform/keyboard';
import { dispatchAndWait } from '@/store/dispatch';

import { until, withBackEnd } from '../backEnd';

type Drawn = ReactTestRendererJSON | string | null;

const children = (node: Drawn | Drawn[]): Drawn[] =>
  Array.isArray(node) ? node : (typeof node === 'object' && node?.children) || [];

/** Returns texts outside a `Text`: browsers draw them, but on a phone the app crashes. */
const looseTexts = (node: Drawn | Drawn[]): string[] =>
  typeof node === 'string'
    ? [node]
    : node && 'type' in node && node.type === 'Text'
      ? []
      : children(node).flatMap(looseTexts);

/** Returns each text as users see or hear it, even if it is rendered in several pieces. */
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

/** Returns the sources of all images. */
const picturesIn = (node: Drawn | Drawn[]): string[] => [
  ...(node && typeof node === 'object' && 'type' in node && node.type === 'Image'
    ? [JSON.stringify(node.props.source)]
    : []),
  ...children(node).flatMap(picturesIn),
];

/**
 * A part of what is rendered: its number of texts, whether one of them isn't empty, and the texts before its
 * blank rows.
 */
interface Part {
  texts: number;
  says: boolean;
  blanks: string[];
}

/** Finds rows in which all texts are empty, and returns the text before each. Icons don't count as text. */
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

/** State of a screen once it has loaded. */
export interface Seen {
  texts: string[];
  pictures: string[];
  looseTexts: string[];
  /** Texts before the rows that are blank. */
  blankRows: string[];
  /** Errors that React or the app wrote to the console. */
  complaints: string[];
  /** Requests that the back end rejected. */
  refusals: string[];
  /** All values from the back end's responses, as texts. */
  read: string[];
  /** True if the screen has a text field, or is a blank form that starts with a choice. */
  isForm: boolean;
}

const valuesIn = (value: unknown): string[] =>
  value && typeof value === 'object' ? Object.values(value).flatMap(valuesIn) : [String(value)];

/** True for fields that take words. Fields for numbers, codes and addresses have rules of their own. */
const takesWords = ({ type, props }: ReactTestInstance) =>
  (type as unknown) === 'TextInput' &&
  typeof props.value === 'string' &&
  props.editable !== false &&
  [undefined, 'default'].includes(props.keyboardType) &&
  [undefined, 'sentences', 'words'].includes(props.autoCapitalize);

/** Runs the whole app for the tests of a file, signed in as a user with all rights. */
export function signedInApp(clock?: string) {
  let app: ReactTestRenderer;
  let running = 0;
  let replies: XMLHttpRequest[] = [];
  const complaints = jest.spyOn(console, 'error').mockImplementation();
  // Reports unknown icons as errors. Other warnings are ignored, such as the one about a tab with the same name
  // as its screen.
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

  /** Waits until the screen's code and data have loaded. */
  async function settle() {
    for (let quiet = 0; quiet < 2; quiet = running ? 0 : quiet + 1)
      await act(() => new Promise(resolve => setTimeout(resolve, 5)));
  }

  const host = (match: object) =>
    app.root.find(
      ({ type, props }) =>
        typeof type === 'string' && Object.entries(match).every(([key, value]) => props[key] === value),
    );

  // The phone's timers aren't stopped at the end of the tests: while signed in, the chat would keep trying to
  // connect.
  afterAll(() => act(async () => void (await dispatchAndWait(doLogout()))));
  withBackEnd(clock);
  beforeAll(async () => {
    // Imported only now, as the app starts on import, even if all tests of the file are skipped.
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

  /** Returns what the screen shows once it has loaded. */
  async function look(): Promise<Seen> {
    await settle();
    const drawn = app.toJSON();
    return {
      isForm:
        app.root.findAll(
          ({ type, parent }) =>
            (type as unknown) === 'TextInput' || (type === FormScrollView && parent?.type !== FetchedForm),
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

  /** Opens a screen as the only one on the stack. */
  async function open(route: string, params?: object) {
    replies = [];
    complaints.mockClear();
    await act(async () => reset(route as 'AuthReset', params as App.Routes['AuthReset']));
    return look();
  }

  /**
   * Finds fields that change a text while it is being typed: with a space at its end, when emptied, and when
   * typed again.
   */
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

  /** Simulates a changed font size on Android: the app is rendered again, while its JavaScript state stays. */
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
