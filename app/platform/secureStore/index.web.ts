const key = (name: string) => `secure/${name}`;

/** A browser has no such store; the app runs there for developing and testing only. */
export const secureStore = {
  get: async (name: string) => localStorage.getItem(key(name)),
  set: async (name: string, value: string) => localStorage.setItem(key(name), value),
  remove: async (name: string) => localStorage.removeItem(key(name)),
};
