import AsyncStorage from '@react-native-async-storage/async-storage';
import { getApps, initializeApp } from 'firebase/app';
import {
  getAuth,
  getReactNativePersistence,
  initializeAuth,
  signInWithEmailAndPassword,
} from 'firebase/auth';
import { doc, getFirestore, onSnapshot } from 'firebase/firestore';

import { EnvConfig } from '@/config/EnvConfig';

declare module 'firebase/auth' {
  /** Missing in the library's types, as only its build for phones has it. */
  export function getReactNativePersistence(
    storage: typeof AsyncStorage,
  ): import('firebase/auth').Persistence;
}

/** The cloud's app. Its sign-in is kept on the phone, or each start would sign in anew. */
function openApp() {
  const [open] = getApps();
  if (open) return open;
  const app = initializeApp(EnvConfig.FIREBASE_CONFIGS);
  initializeAuth(app, { persistence: getReactNativePersistence(AsyncStorage) });
  return app;
}

/** Follows the cloud's maintenance switch. Where that can't be reached, nothing is reported. */
export function watchMaintenance(onChange: (updating: boolean) => void): () => void {
  let stop: (() => void) | undefined;
  let stopped = false;
  const start = async () => {
    const app = openApp();
    const auth = getAuth(app);
    await auth.authStateReady();
    const { email, password } = EnvConfig.FIREBASE_SERVICE_ACCOUNT;
    if (!auth.currentUser) await signInWithEmailAndPassword(auth, email, password);
    if (stopped) return;
    stop = onSnapshot(
      doc(getFirestore(app), 'config', 'api'),
      snapshot => {
        const data = snapshot.data();
        if (data) onChange(Boolean(data.updating));
      },
      // No further snapshot follows a failure: the app would stay covered after the maintenance.
      () => onChange(false),
    );
  };
  start().catch(() => {});
  return () => {
    stopped = true;
    stop?.();
  };
}
