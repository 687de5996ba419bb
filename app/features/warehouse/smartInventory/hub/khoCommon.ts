import { storageItem } from '@/utils/storageItem';

const entry = storageItem('useCheckingMachine', false);

export const getBooleanUseCheckingMachine = entry.get;
export const setBooleanUseCheckingMachine = entry.set;
