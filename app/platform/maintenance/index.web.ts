import { onMockServiceEvent } from '../mockServices';

export const watchMaintenance = (onChange: (updating: boolean) => void): (() => void) =>
  onMockServiceEvent<{ updating: boolean }>('maintenance', ({ updating }) => onChange(updating));
