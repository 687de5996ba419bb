/** Tells components that something outside React has changed: pass `subscribe` to `useSyncExternalStore`. */
export class Listeners {
  private all = new Set<() => void>();

  subscribe = (listener: () => void) => {
    this.all.add(listener);
    return () => void this.all.delete(listener);
  };

  tell() {
    this.all.forEach(listener => listener());
  }
}
