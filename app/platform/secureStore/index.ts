import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The phone's store for credentials and tokens. */
export const secureStore = { get: getItemAsync, set: setItemAsync, remove: deleteItemAsync };
