import { useFetch } from '@/components/hooks/useFetch';

import { MachineRow } from '../MachineRow';
import { getDetailDevice } from './requests';

/** Loads the machine whose records a screen shows; undefined until it is loaded. */
export const useMachine = (id_TaiSan: number) =>
  useFetch(getDetailDevice(id_TaiSan), { reloads: false }).data?.result;

export function MachineHead({ id_TaiSan }: { id_TaiSan: number }) {
  const machine = useMachine(id_TaiSan);
  return machine && <MachineRow machine={machine} />;
}
