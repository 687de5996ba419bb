import { stored } from '@/utils/stored';

const entry = stored('useCheckingMachine', false);

export const getBooleanUseCheckingMachine = entry.get;
export const setBooleanUseCheckingMachine = entry.set;
