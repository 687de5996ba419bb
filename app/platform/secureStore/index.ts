import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';

/** The phone's store for credentials and tokens. They aren't transferred to a new iPhone. */
export const secureStore = {
  get: getItemAsync,
  set: (name: string, value: string) =>
    setItemAsync(name, value, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }),
  remove: deleteItemAsync,
};
