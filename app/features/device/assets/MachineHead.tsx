import { useReply } from '@/components/hooks/useReply';

import { MachineRow } from '../MachineRow';
import { getDetailDevice } from './requests';

/** Whose records the screen shows. */
export function MachineHead({ id_TaiSan }: { id_TaiSan: number }) {
  const { reply } = useReply(getDetailDevice(id_TaiSan), { reloads: false });
  return reply && <MachineRow machine={reply.result} />;
}
