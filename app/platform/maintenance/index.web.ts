import { onOutside } from '../outside';

export const watchMaintenance = (onChange: (updating: boolean) => void): (() => void) =>
  onOutside<{ updating: boolean }>('maintenance', ({ updating }) => onChange(updating));
