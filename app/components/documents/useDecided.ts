import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { reloadShown } from '@/store/shown';

import { useCloseScreen } from '../hooks/useCloseScreen';

/** Returns what to do after a decision about this record: close the screen, or reload the record. */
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
    // If another document was opened before the response arrived, reloading the decided one would replace it.
    if (shown.current !== question || !navigation.isFocused()) reloadShown();
    else if (leaves) leave();
    else reload();
  };
}
