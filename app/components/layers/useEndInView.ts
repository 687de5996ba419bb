import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';

/** Scrolls a sheet to its end whenever there is something new to choose: `offered` changes, and isn't empty. */
export function useEndInView(scroll: RefObject<ScrollView | null>, offered: unknown) {
  useEffect(() => {
    if (offered) scroll.current?.scrollToEnd();
  }, [scroll, offered]);
}
