import { type ComponentType, useLayoutEffect, useState } from 'react';

import { LoadingOverlay } from './LoadingOverlay';

interface Code<P> {
  default: ComponentType<P>;
}

/**
 * Component whose code is loaded when it is first rendered. Not React's `lazy`: that delays a screen by a third
 * of a second whenever its loading indicator has shown.
 */
export function loadedWhenDrawn<P extends object>(load: () => Code<P> | Promise<Code<P>>): ComponentType<P> {
  let loaded: Code<P> | undefined;
  return function Later(props) {
    const [code, setCode] = useState(() => loaded ?? load());
    const [failure, setFailure] = useState<unknown>();
    useLayoutEffect(() => {
      if ('default' in code) loaded = code;
      else code.then(setCode, setFailure);
    }, [code]);
    if (failure) throw failure;
    return 'default' in code ? <code.default {...props} /> : <LoadingOverlay show noOverlay />;
  };
}
