import { useKeepAwake } from 'expo-keep-awake';
import { useCallback, useEffect, useRef, useState } from 'react';

const LIMIT = 5 * 60_000;

/** Whether somebody still scans: until 5 minutes after the opening or the last `renew`. */
export function useScanning() {
  const [isScanning, setIsScanning] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const renew = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsScanning(false), LIMIT);
    setIsScanning(true);
  }, []);
  useEffect(() => {
    renew();
    return () => clearTimeout(timer.current);
  }, [renew]);
  return { isScanning, renew };
}

/** Reading codes is no touch, so the phone would lock between two labels. */
export function KeepsAwake() {
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
  return null;
}
