const handlers: (() => void)[] = [];

if (typeof document !== 'undefined') {
  const press = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !handlers.length) return;
    event.preventDefault();
    handlers[handlers.length - 1]();
  };
  // In the capture phase, as text fields stop their key events from bubbling up.
  document.addEventListener('keydown', press, true);
}

/** In the browser Escape is the back key. */
export function onBackPress(handler: () => void): () => void {
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}
