import { useRef } from 'react';
import { Switch, type SwitchProps } from 'react-native';

import { TWICE } from '../root/SecondTapGuard';

/** A switch that ignores a second tap. On phones `SecondTapGuard` can't do that, as native switches take every tap. */
export function AppSwitch({ onValueChange, ...props }: SwitchProps) {
  const changedAt = useRef(0);
  return (
    <Switch
      {...props}
      onValueChange={value => {
        const now = Date.now();
        // The phone's clock may have been set back meanwhile.
        if (Math.abs(now - changedAt.current) < TWICE) return;
        changedAt.current = now;
        void onValueChange?.(value);
      }}
    />
  );
}
