import { AppState } from 'react-native';

import { getCurrentRoute } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { AppStore } from '@/store/AppStore';
import { watchFields } from '@/store/keptFields';
import { userNow } from '@/store/userNow';
import { type Entry, keepWhileAway } from '@/store/whileAway';

import type { Tried } from './tried';

export interface Held<V extends object = object> {
  /** What would be missed if the form went now; undefined where nothing was entered. */
  entered: V | undefined;
  /** It is kept whenever the form goes, without a question. */
  stays?: boolean;
}

/** Where a form keeps what isn't stored of it: each has one, also once it is closed. */
export interface Place {
  /** Names the user, the screen, the record and the form. Missing where nothing is kept. */
  key?: string;
  user?: string;
  /** Asked whenever it matters, so that it is never behind. */
  held: () => Held;
  /**
   * Closed, a form 'waits' to be opened again, or it is 'left': then it waits once an answer has said that it isn't stored. Its
   * entries are 'taken' where they stand in another form by now.
   */
  stage: 'open' | 'waits' | 'left' | 'taken';
}

/** Those that are open or wait, in the order in which they began to. */
const places = new Set<Place>();

/** Of a password, say, nothing is kept. */
const entered = (place: Place) => (place.key === undefined ? undefined : place.held().entered);
const waitingAt = (key: string) =>
  [...places].filter(place => place.stage === 'waits' && place.key === key && entered(place));

const mayBeAdded = (place: Place) =>
  (entered(place) as { tried?: Tried<unknown> } | undefined)?.tried?.change === 'adds';

function go(place: Place, stage: 'left' | 'taken') {
  place.stage = stage;
  places.delete(place);
}

/** Of new records that may be stored each stays; of the rest only what was entered last. */
function wait(place: Place) {
  if (!mayBeAdded(place))
    for (const other of waitingAt(place.key!)) if (!mayBeAdded(other)) go(other, 'left');
  places.delete(place);
  place.stage = 'waits';
  places.add(place);
}

/** What was left there, be it that the sheet it stood in is still on its way out. */
export function leftAt(key: string) {
  const isStill = (place: Place) => place.key === key && place.held().stays && entered(place);
  const place = waitingAt(key).at(-1) ?? [...places].find(isStill);
  return place && entered(place);
}

/** It stands in another form by now: an answer that is still to come changes nothing there. */
export function takeFrom(key: string) {
  const place = waitingAt(key).at(-1);
  if (place) go(place, 'taken');
}

/** Whether something waits for its form to be opened again, which a sign-out would drop. */
export const anyKept = () =>
  [...places].some(place => (place.stage === 'waits' || place.held().stays) && entered(place));

const isSignInOver = () => {
  const { name, params } = getCurrentRoute() ?? {};
  return name === 'AuthLogin' && Boolean((params as App.Routes['AuthLogin'])?.error);
};

export function open(place: Place) {
  place.stage = 'open';
  places.add(place);
}

export function close(place: Place) {
  // Android can take down all that is drawn while the app lies behind another one.
  const isKept = place.held().stays || isSignInOver() || AppState.currentState === 'background';
  // Signing out leaves nothing behind.
  if (isKept && entered(place) && userNow()) wait(place);
  else go(place, 'left');
}

/** What was sent has ended: if the form has been closed meanwhile, it keeps what isn't stored, if there is anything. */
export function ended(place: Place) {
  const isClosed = place.stage === 'waits' || place.stage === 'left';
  const isKept = isClosed && place.user === userNow() && entered(place);
  if (isKept) wait(place);
  else if (isClosed) go(place, 'left');
  noteChange();
  if (isKept)
    AppGlobals.showToast({ type: 'info', text1: 'Những gì đã nhập vẫn còn khi mở lại màn hình đó' });
}

const entries = () =>
  [...places].flatMap((place): Entry[] => {
    const held = entered(place);
    return held ? [[place.key!, held]] : [];
  });

let write = () => {};
/** What is held has changed: the phone may have to know. */
export const noteChange = () => write();

let watches = false;
/** Called as soon as a screen is there: the first form after a start has to find what was typed before. */
export function watchPhone() {
  if (watches) return;
  watches = true;
  let user = userNow();
  AppStore.subscribe(() => {
    if (user && user !== userNow())
      for (const place of places) if (place.stage === 'waits') go(place, 'left');
    user = userNow();
  });
  watchFields();
  write = keepWhileAway('unsaved_forms', entries, found =>
    found.forEach(([key, held]) => places.add({ key, held: () => ({ entered: held }), stage: 'waits' })),
  );
}
