import type { State } from '@/components/rows/StateChip';

/** Progress of a repair. The two versions use different numbers for it. */
export type Stage = 'asked' | 'begun' | 'done' | 'cancelled';

const requestStages: Record<number, Stage> = { 15: 'asked', 16: 'begun', 17: 'done', 18: 'cancelled' };
const repairStages: Record<number, Stage> = { 1: 'asked', 2: 'begun', 3: 'done' };

/** An unknown status counts as cancelled, so that nothing can be done with the repair. */
export const stageOfRequest = (iddmTrangThai: number) => requestStages[iddmTrangThai] ?? 'cancelled';
export const stageOfRepair = (trangThai: number) => repairStages[trangThai] ?? 'cancelled';

export const isOver = (stage: Stage) => stage === 'done' || stage === 'cancelled';

const tones = { asked: 'refused', begun: 'waits', done: 'done', cancelled: 'draft' } as const;

export const stateOf = (name: string, stage: Stage): State => ({ name, tone: tones[stage] });
