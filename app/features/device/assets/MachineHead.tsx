import { useReply } from '@/components/hooks/useReply';

import { MachineRow } from '../MachineRow';
import { getDetailDevice } from './requests';

/** Loads the machine whose records a screen shows; undefined until it is loaded. */
export const useMachine = (id_TaiSan: number) =>
  useReply(getDetailDevice(id_TaiSan), { reloads: false }).reply?.result;

export function MachineHead({ id_TaiSan }: { id_TaiSan: number }) {
  const machine = useMachine(id_TaiSan);
  return machine && <MachineRow machine={machine} />;
}
