import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';

/** The phone's store for credentials and tokens. An iPhone doesn't hand them on to the user's next one. */
export const secureStore = {
  get: getItemAsync,
  set: (name: string, value: string) =>
    setItemAsync(name, value, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }),
  remove: deleteItemAsync,
};
