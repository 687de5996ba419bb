import { getApps, initializeApp } from 'firebase/app';
import { getAuth, signInWithEmailAndPassword } from 'firebase/auth';
import { doc, getFirestore, onSnapshot } from 'firebase/firestore';

import { EnvConfig } from '@/config/EnvConfig';

/** Follows the cloud's maintenance switch. Where that can't be reached, nothing is reported. */
export function watchMaintenance(onChange: (updating: boolean) => void): () => void {
  let stop: (() => void) | undefined;
  let stopped = false;
  const start = async () => {
    const app = getApps()[0] ?? initializeApp(EnvConfig.FIREBASE_CONFIGS);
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
