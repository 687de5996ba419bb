/*
 * Describes the dictionary to the app as a feature with one slice, its texts and one tab, whose
 * screen is imported only when asked for; the global declarations add the same parts to the app's
 * types.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { showDictionaryTab } from './permissions';
import { DictionarySlice } from './slice';
import { texts } from './texts';

/**
 * App.State is derived from this array, so a slice added here is typed there too.
 */
const slices = [DictionarySlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      dictionary: typeof texts;
    }
    interface Routes {
      Dictionary: undefined;
    }
  }
}

/** English terms of the trade and what they mean. */
export const dictionary: Feature = {
  key: 'office/dictionary',
  slices,
  texts: { dictionary: texts },
  tabs: [
    {
      name: 'Dictionary',
      position: 5,
      visible: showDictionaryTab,
      label: 'Từ điển',
      icon: { set: 'fa', name: 'book' },
      screen: () => import('./screens/Dictionary'),
    },
  ],
};
