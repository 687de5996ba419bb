import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { reloadShown } from '@/store/shown';

import { useCloseScreen } from '../hooks/useCloseScreen';

/** What follows a decision about the record in question: the screen closes, or shows what has become of it. */
export function useDecided(question: string | undefined, reload: () => void) {
  const navigation = useNavigation();
  const leave = useCloseScreen();
  const shown = useRef<string>(undefined);
  useEffect(() => {
    shown.current = question;
    return () => {
      shown.current = undefined;
    };
  }, [question]);
  return ({ leaves }: { leaves?: boolean }) => {
    // The answer may come when another document is open, which loading the decided one would replace.
    if (shown.current !== question || !navigation.isFocused()) reloadShown();
    else if (leaves) leave();
    else reload();
  };
}
